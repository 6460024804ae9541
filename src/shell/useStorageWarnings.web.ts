import { useEffect } from 'react'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { canStoreData } from '@/core/platform/persistentStorage'
import TranslateService from '@/core/translation/TranslateService'
import { showNotice } from './showNotice'

/**
 * Marks that the browser has stored records. Browsers may delete all databases of a page, but rarely
 * `localStorage` as well.
 */
const HAS_RECORDS_KEY = 'hasRecords'

const warnThatNothingIsStored = () =>
  showNotice('modal.nothingStays', 'modal.nothingStaysContent', {
    labelButtonNo: TranslateService.translate('tryAgain'),
    onPressNo: () => location.reload(),
  })

/** A user who has recorded anything has a profile. */
const hasRecords = (realm: Database) => realm.all(AccountProfilesCollection).length > 0

function updateMark(realm: Database) {
  if (hasRecords(realm)) localStorage.setItem(HAS_RECORDS_KEY, 'true')
  else localStorage.removeItem(HAS_RECORDS_KEY)
}

/**
 * Warns the user if the browser stores nothing, or if it has deleted the records. Otherwise, the app would
 * look as if it were opened for the first time.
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
