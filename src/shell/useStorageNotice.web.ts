import { useEffect } from 'react'
import { AccountProfilesCollection } from '@/core/database/collections/AccountProfilesCollection'
import type { Database } from '@/core/database/Database'
import { useRealm } from '@/core/database/RealmProvider'
import { keepsData } from '@/core/platform/lastingStorage'
import TranslateService from '@/core/translation/TranslateService'
import { showNotice } from './showNotice'

/** Says that there are records. Browsers throw away all of a page's databases, but seldom this as well. */
const MARK = 'hasRecords'

const tellThatNothingStays = () =>
  showNotice('modal.nothingStays', 'modal.nothingStaysContent', {
    labelButtonNo: TranslateService.translate('tryAgain'),
    onPressNo: () => location.reload(),
  })

/** Whoever has records has a profile. */
const hasRecords = (realm: Database) => realm.all(AccountProfilesCollection).length > 0

function keepMark(realm: Database) {
  if (hasRecords(realm)) localStorage.setItem(MARK, 'true')
  else localStorage.removeItem(MARK)
}

/**
 * Tells who comes in through a browser that keeps nothing, before anything is recorded, and whose records
 * the browser has thrown away: without a word that would look like a first start.
 */
export function useStorageNotice() {
  const realm = useRealm()

  useEffect(() => {
    let stop = () => {}
    let isOver = false
    keepsData().then((isKept) => {
      if (isOver) return
      if (!isKept) return tellThatNothingStays()
      if (localStorage.getItem(MARK) && !hasRecords(realm)) {
        showNotice('modal.lostRecords', 'modal.lostRecordsContent')
      }
      keepMark(realm)
      stop = realm.subscribe(() => keepMark(realm))
    })
    return () => {
      isOver = true
      stop()
    }
  }, [realm])
}
