import { useEffect } from 'react'
import { useRealm } from '@/core/database/RealmProvider'
import { LoggerService } from '@/core/utils/logger'
import { showNotice } from './showNotice'

/** Until then a start is over, or what somebody was just writing. */
const CALM = 5_000

/** Says when records of the device are damaged, and tidies up behind them once the app has started. */
export function useRecordsCare() {
  const realm = useRealm()

  useEffect(() => {
    if (realm.hasNewDamage) showNotice('modal.damagedRecords', 'modal.damagedRecordsContent')

    let isOver = false
    let timer = setTimeout(tidyUp, CALM)
    async function tidyUp() {
      try {
        const hasMore = await realm.tidyUp()
        if (hasMore && !isOver) timer = setTimeout(tidyUp, CALM)
      } catch (error) {
        // The log stays long until the next start.
        LoggerService({ funcName: 'useRecordsCare', text: error })
      }
    }
    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [realm])
}
