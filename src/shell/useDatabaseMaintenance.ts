import { useEffect } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { LoggerService } from '@/core/utils/logger'
import { showNotice } from './showNotice'

/**
 * In milliseconds. Waits this long, so that the maintenance does not slow down the start of the app or a
 * running write.
 */
const IDLE_DELAY = 5_000

/**
 * Warns the user about damaged records. Also shortens the log file of the local database while the app is
 * idle.
 */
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
        // Does not retry, because a long log file is harmless and the next start shortens it.
        LoggerService({ funcName: 'useDatabaseMaintenance', text: error })
      }
    }
    return () => {
      isUnmounted = true
      clearTimeout(timer)
    }
  }, [realm])
}
