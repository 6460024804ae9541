import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import type { Database } from '@/core/database/Database'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { findGuestProfile } from '@/data/user/handOverGuest'
import { sendNotificationSettings } from './sendNotificationSettings'

/** What the guest of this device has chosen, as long as the records are the guest's. */
export function findGuestReminder(realm: Database): NotificationSettings | undefined {
  const profile = findGuestProfile(realm)
  const settings = profile && realm.get(NotificationCollection, profile._id)
  if (!settings) return
  const { addTransactionRemind, tutorialRemind, updateRemind } = settings
  return { addTransactionRemind, tutorialRemind, updateRemind }
}

/**
 * Lets a new account, which is signed in by now, start with what its guest has chosen: this device goes on
 * reminding at the guest's time, and the account's settings are to say so.
 */
export async function sendGuestReminder(settings?: NotificationSettings) {
  if (!settings) return
  try {
    await sendNotificationSettings(settings)
  } catch (error) {
    LoggerService({ funcName: 'sendGuestReminder', text: error })
  }
}
