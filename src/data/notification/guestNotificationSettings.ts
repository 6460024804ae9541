import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import type { Database } from '@/core/database/Database'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { findGuestProfile } from '@/data/user/moveGuestRecords'
import { editNotificationSettings } from './editNotificationSettings'

/** Returns the notification settings of this device's guest, or undefined if there is no guest. */
export function getGuestNotificationSettings(realm: Database): NotificationSettings | undefined {
  const profile = findGuestProfile(realm)
  const settings = profile && realm.get(NotificationCollection, profile._id)
  if (!settings) return
  const { addTransactionRemind, tutorialRemind, updateRemind } = settings
  return { addTransactionRemind, tutorialRemind, updateRemind }
}

/**
 * Copies a guest's notification settings to the new account, which must already be signed in. The guest's reminder
 * stays scheduled on the device, so the account's settings must show the same time.
 */
export async function sendGuestNotificationSettings(settings?: NotificationSettings) {
  if (!settings) return
  try {
    await editNotificationSettings(settings)
  } catch (error) {
    LoggerService({ funcName: 'sendGuestNotificationSettings', text: error })
  }
}
