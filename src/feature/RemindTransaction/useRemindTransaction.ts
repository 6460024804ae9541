import { useEffect, useEffectEvent, useState } from 'react'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionRemind } from '@/core/types/notification'
import { frequencyLabel } from '@/core/utils/labels'
import { useLeadingDebounce } from '@/core/utils/useLeadingDebounce'
import { localReminderTime, toStoredHour } from '@/data/notification/notificationSettings'
import { cancelAllNotification, createTriggerNotification } from '@/data/notification/reminder'
import { useNotificationSettings } from '@/data/notification/useNotificationSettings'

/** The device itself reminds, wherever the choice is kept. */
function schedule(remind: TransactionRemind) {
  if (!remind.isReminded) {
    cancelAllNotification()
    return
  }
  const time = localReminderTime(remind)
  createTriggerNotification({
    time: { hour: time.getHours(), minute: time.getMinutes() },
    frequency: remind.days,
  })
}

export function useRemindTransaction() {
  const { t, dateFormatter } = useTranslate()
  const { settings, isLoading, load, save } = useNotificationSettings()
  const kept = settings?.addTransactionRemind
  const [isSwitchedOn, setSwitchedOn] = useState<boolean>()
  const remind = kept && { ...kept, isReminded: isSwitchedOn ?? kept.isReminded }
  const time = remind && localReminderTime(remind)

  function change(changes: Partial<TransactionRemind>) {
    if (!remind) return
    const changed = { ...remind, ...changes }
    save({ addTransactionRemind: changed })
    schedule(changed)
  }

  // The switch follows every press; a burst of them is saved as one.
  const saveSwitch = useLeadingDebounce((isReminded: boolean) => change({ isReminded }))
  const onChangeRemind = (isReminded: boolean) => {
    setSwitchedOn(isReminded)
    saveSwitch(isReminded)
  }
  const saveLastPress = useEffectEvent(() => {
    if (remind && remind.isReminded !== kept?.isReminded) change({})
  })
  useEffect(() => () => saveLastPress(), [])

  const handleChooseTime = () =>
    BottomSheetProviderService.show({
      type: 'time-picker',
      params: { currentDate: time },
      onChangeOptions(moment) {
        const chosen = new Date(moment)
        const isUnchanged =
          chosen.getHours() === time?.getHours() && chosen.getMinutes() === time.getMinutes()
        if (isUnchanged) return
        change({ hour: toStoredHour(chosen.getHours()), minute: chosen.getMinutes() })
      },
    })

  const handleChooseFrequency = () =>
    BottomSheetProviderService.show({
      type: 'frequency',
      labelHeader: t('notification.frequency'),
      rightIconName: 'close',
      params: { frequency: remind?.days },
      onChangeOptions: (days) => change({ days: [...days] }),
    })

  return {
    /** Missing until there are settings. */
    isReminded: remind?.isReminded,
    timeSelected: dateFormatter(time, 'time'),
    frequencySelected: frequencyLabel(remind?.days ?? [], { t }),
    onChangeRemind,
    handleChooseTime,
    handleChooseFrequency,
    isLoading,
    load,
  }
}
