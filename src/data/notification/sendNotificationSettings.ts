import { client } from '@/core/server/client'
import type { NotificationSettings } from '@/core/types/notification'
import { UPSERT_NOTIFICATION_SETTINGS } from './documents'

/** Has the server keep what the account has chosen, always the whole of it. */
export async function sendNotificationSettings({
  addTransactionRemind: { hour, minute, days, isReminded },
  tutorialRemind,
  updateRemind,
}: NotificationSettings) {
  const { upsertNotificationSettings } = await client.request(UPSERT_NOTIFICATION_SETTINGS, {
    notificationSetting: {
      addTransactionRemind: { hour, minute, days: [...days], isReminded },
      tutorialRemind,
      updateRemind,
    },
  })
  if (!upsertNotificationSettings?.isSuccess) throw new Error('The server has kept no settings')
}
