import { useEffect } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { LoggerService } from '@/core/utils/logger'
import { showNotice } from './showNotice'

/** In milliseconds. By then, the app has started, or the latest write has finished. */
const IDLE_DELAY = 5_000

/** Tells the user about damaged records, and shortens the database's log once the app has started. */
export function useDatabaseMaintenance() {
  const realm = useRealm()

  useEffect(() => {
    if (realm.hasUnreportedDamage) showNotice('modal.damagedRecords', 'modal.damagedRecordsContent')

    let isUnmounted = false
    let timer = setTimeout(tidyUp, IDLE_DELAY)
    async function tidyUp() {
      try {
        const hasMore = await realm.compactLog()
        if (hasMore && !isUnmounted) timer = setTimeout(tidyUp, IDLE_DELAY)
      } catch (error) {
        // No need to retry: the log only stays long until the next start.
        LoggerService({ funcName: 'useDatabaseMaintenance', text: error })
      }
    }
    return () => {
      isUnmounted = true
      clearTimeout(timer)
    }
  }, [realm])
}
