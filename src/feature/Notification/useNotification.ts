/*
 * Combines the user's role, the stored settings and the navigation into the values that the
 * notification screen draws. Everything about a setting is derived from the one `settings` object,
 * so a reload updates all cards together. Focus and running saves decide when that reload happens.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useIsMutating } from '@tanstack/react-query'
import { useEffect, useEffectEvent } from 'react'
import { MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'
import { frequencyLabel } from '@/core/utils/labels'
import { NotificationQueryKeys } from '@/data/notification/NotificationQueryKeys'
import { getLocalReminderTime } from '@/data/notification/notificationSettings'
import { useNotificationSettings } from '@/data/notification/useNotificationSettings'

export function useNotification() {
  const { t, dateFormatter } = useTranslate()
  const navigation = useNavigation()
  const isGuest = useRole().role().isTrial
  const { settings, load } = useNotificationSettings()
  const remind = settings?.addTransactionRemind

  // Reload settings that were changed on another device, but only after local changes are saved.
  const isFocused = useIsFocused()
  // Counts running mutations with this key in the whole query client, so a save that was started
  // on another screen also holds back the reload.
  const isSaving = useIsMutating({ mutationKey: NotificationQueryKeys.notificationSettings }) > 0
  // Keeps `load` out of the effect's dependencies, so a new function identity alone doesn't cause
  // a reload.
  const reload = useEffectEvent(load)
  useEffect(() => {
    // If the user comes back during a save, the first run does nothing. The effect runs again when
    // the count drops to 0 and reloads then.
    if (isFocused && !isSaving) reload()
  }, [isFocused, isSaving])

  return {
    isGuest,
    /** Undefined until the settings are loaded. */
    remindAddTransactionLabel:
      remind &&
      `${dateFormatter(getLocalReminderTime(remind), 'time')} ${frequencyLabel(remind.days, { t })}`,
    /** Whether the reminder is off. */
    remindAddTransactionStatus: !remind?.isReminded,
    tutorialsStatus: settings?.tutorialRemind,
    updateStatus: settings?.updateRemind,
    // On a tablet, these open the screens inside the current panel.
    goToRemindAddingTransaction: () =>
      navigation.navigate(MAIN_BOTTOM_TAB_ROUTE.REMIND_TRANSACTION, {}),
    goToTutorials: () =>
      navigation.navigate(MAIN_BOTTOM_TAB_ROUTE.TUTORIALS_STATUS, { type: 'TUTORIALS' }),
    goToUpdates: () => navigation.navigate(MAIN_BOTTOM_TAB_ROUTE.UPDATE_STATUS, { type: 'UPDATE' }),
  }
}
