import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import type { NotificationSettings } from '@/core/types/notification'
import { NOTIFICATION_SETTINGS } from './documents'

/** Converts the server's answer. Settings that are missing from it are turned off. */
function toSettings({
  notificationSettings,
}: ResultOf<typeof NOTIFICATION_SETTINGS>): NotificationSettings {
  const remind = notificationSettings?.addTransactionRemind
  return {
    addTransactionRemind: {
      hour: remind?.hour ?? 0,
      minute: remind?.minute ?? 0,
      days: DAY_OF_WEEK.map(({ key }) => key).filter((day) => remind?.days?.includes(day)),
      isReminded: remind?.isReminded ?? false,
    },
    tutorialRemind: notificationSettings?.tutorialRemind ?? false,
    updateRemind: notificationSettings?.updateRemind ?? false,
  }
}

/** Loads the notification settings of the account from the server. */
export const requestNotificationSettings = async () =>
  toSettings(await client.request(NOTIFICATION_SETTINGS))
