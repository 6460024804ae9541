/*
 * Combines the saved reminder with the switch position on screen, and passes every change through
 * saveChanges, which stores it and updates the device's schedule. The time and frequency sheets
 * call it directly, while the switch goes through a debounce. A press that is still unsaved when
 * the screen closes is saved during unmount.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { useTranslate } from '@/core/translation/useTranslate'
import type { TransactionRemind } from '@/core/types/notification'
import { frequencyLabel } from '@/core/utils/labels'
import { useLeadingDebounce } from '@/core/utils/useLeadingDebounce'
import { convertToUtcHour, getLocalReminderTime } from '@/data/notification/notificationSettings'
import { cancelAllNotification, createTriggerNotification } from '@/data/notification/reminder'
import { useNotificationSettings } from '@/data/notification/useNotificationSettings'

/** Schedules the reminder on this device, or cancels it if it is turned off. */
function scheduleReminder(remind: TransactionRemind) {
  if (!remind.isReminded) {
    cancelAllNotification()
    return
  }
  // The saved hour has been converted with convertToUtcHour, so the trigger takes its hour and
  // minute from the local time instead.
  const time = getLocalReminderTime(remind)
  createTriggerNotification({
    time: { hour: time.getHours(), minute: time.getMinutes() },
    frequency: remind.days,
  })
}

export function useRemindTransaction() {
  const { t, dateFormatter } = useTranslate()
  const { settings, isLoading, load, save } = useNotificationSettings()
  const savedReminder = settings?.addTransactionRemind
  // Undefined until the first press, so that the saved value applies. After that the pressed value
  // wins, even when it is false, because `??` skips only null and undefined.
  const [isSwitchedOn, setSwitchedOn] = useState<boolean>()
  const remind = savedReminder && {
    ...savedReminder,
    isReminded: isSwitchedOn ?? savedReminder.isReminded,
  }
  const time = remind && getLocalReminderTime(remind)

  // Changes are merged into the displayed reminder, not the saved one. If the user turns the
  // switch off and on again and then picks a time, that save also includes the second press.
  // Before the settings are loaded, nothing is saved.
  function saveChanges(changes: Partial<TransactionRemind>) {
    if (!remind) return
    const changed = { ...remind, ...changes }
    save({ addTransactionRemind: changed })
    scheduleReminder(changed)
  }

  // The switch reacts immediately, but several quick presses are saved as one change.
  const saveSwitch = useLeadingDebounce((isReminded: boolean) => saveChanges({ isReminded }))
  const onChangeRemind = (isReminded: boolean) => {
    setSwitchedOn(isReminded)
    saveSwitch(isReminded)
  }
  // An effect event reads the values of the latest render. A plain function captured by the effect
  // below would keep those of the first render, when the settings may not be loaded yet.
  const saveLastPress = useEffectEvent(() => {
    // No changes need to be passed, because remind already contains the switch position.
    if (remind && remind.isReminded !== savedReminder?.isReminded) saveChanges({})
  })
  // The effect does nothing but return a cleanup, and the empty dependency list delays that
  // cleanup until unmount.
  useEffect(() => () => saveLastPress(), [])

  const handleChooseTime = () =>
    BottomSheetProviderService.show({
      type: 'time-picker',
      params: { currentDate: time },
      onChangeOptions(moment) {
        const selectedTime = new Date(moment)
        const isUnchanged =
          selectedTime.getHours() === time?.getHours() &&
          selectedTime.getMinutes() === time.getMinutes()
        // Confirming the same hour and minute neither saves nor schedules again.
        if (isUnchanged) return
        saveChanges({
          hour: convertToUtcHour(selectedTime.getHours()),
          minute: selectedTime.getMinutes(),
        })
      },
    })

  const handleChooseFrequency = () =>
    BottomSheetProviderService.show({
      type: 'frequency',
      labelHeader: t('notification.frequency'),
      rightIconName: 'close',
      params: { frequency: remind?.days },
      onChangeOptions: (days) => saveChanges({ days: [...days] }),
    })

  return {
    /** Undefined until the settings are loaded. */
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
