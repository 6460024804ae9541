import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import type { Database } from '@/core/database/Database'
import { LoggerService } from '@/core/utils/logger'
import { findGuestProfile } from '@/data/user/handOverGuest'
import { sendNotificationSettings } from './sendNotificationSettings'

/**
 * Lets a new account start with what its guest has chosen: this device goes on reminding at the guest's
 * time, and the account's settings are to say so.
 */
export async function sendGuestReminder(realm: Database) {
  const profile = findGuestProfile(realm)
  const settings = profile && realm.get(NotificationCollection, profile._id)
  if (!settings) return
  try {
    await sendNotificationSettings(settings)
  } catch (error) {
    LoggerService({ funcName: 'sendGuestReminder', text: error })
  }
}
