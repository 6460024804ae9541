import { useEffect } from 'react'
import { ModalProviderService } from '@/components/overlays/references'
import { useRealm } from '@/core/database/RealmProvider'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

/** Until then a start is over, or what somebody was just writing. */
const CALM = 5_000

const tellOfDamage = () =>
  ModalProviderService.show({
    iconName: 'warning',
    title: TranslateService.translate('modal.damagedRecords'),
    content: TranslateService.translate('modal.damagedRecordsContent'),
    labelButtonYes: TranslateService.translate('button.gotIt'),
  })

/** Says when records of the device are damaged, and tidies up behind them once the app has started. */
export function useRecordsCare() {
  const realm = useRealm()

  useEffect(() => {
    if (realm.hasDamage) tellOfDamage()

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
