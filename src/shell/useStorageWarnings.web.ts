import { useEffect } from 'react'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { canStoreData } from '@/core/platform/persistentStorage'
import TranslateService from '@/core/translation/TranslateService'
import { showNotice } from './showNotice'

/**
 * Remembers that the browser has stored records. Browsers may delete a page's databases, but they rarely
 * delete `localStorage` too.
 */
const HAS_RECORDS_KEY = 'hasRecords'

const warnThatNothingIsStored = () =>
  showNotice('modal.nothingStays', 'modal.nothingStaysContent', {
    labelButtonNo: TranslateService.translate('tryAgain'),
    onPressNo: () => location.reload(),
  })

/** Every user with records has at least one profile. */
const hasRecords = (realm: Database) => realm.all(AccountProfilesCollection).length > 0

function updateMark(realm: Database) {
  if (hasRecords(realm)) localStorage.setItem(HAS_RECORDS_KEY, 'true')
  else localStorage.removeItem(HAS_RECORDS_KEY)
}

/**
 * Warns users if the browser cannot store their records or has deleted them. Without the warning, the app
 * would look as if it had never been used.
 */
export function useStorageWarnings() {
  const realm = useRealm()

  useEffect(() => {
    let unsubscribe = () => {}
    let isUnmounted = false
    canStoreData().then((canStore) => {
      if (isUnmounted) return
      if (!canStore) return warnThatNothingIsStored()
      if (localStorage.getItem(HAS_RECORDS_KEY) && !hasRecords(realm)) {
        showNotice('modal.lostRecords', 'modal.lostRecordsContent')
      }
      updateMark(realm)
      unsubscribe = realm.subscribe(() => updateMark(realm))
    })
    return () => {
      isUnmounted = true
      unsubscribe()
    }
  }, [realm])
}
