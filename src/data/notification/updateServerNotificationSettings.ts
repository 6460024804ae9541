/*
 * Merges a partial change into the settings the server holds now and sends the full set back.
 * Load, merge and mutation run in that order within one call, and a failure in any of them rejects
 * the promise, so the caller has to handle it.
 */
import { client } from '@/core/server/client'
import type { RequestExtensions } from '@/core/server/extensions'
import { ServerError } from '@/core/server/ServerError'
import type { NotificationSettings } from '@/core/types/notification'
import { UPSERT_NOTIFICATION_SETTINGS } from './documents'
import { requestNotificationSettings } from './requestNotificationSettings'

/**
 * Saves changed settings. The server replaces all settings at once, so the unchanged ones are loaded first. Another
 * device may have changed them.
 */
export async function updateServerNotificationSettings(
  changes: Partial<NotificationSettings>,
  extensions: RequestExtensions,
) {
  const current = await requestNotificationSettings()
  // The merge is shallow: a changed addTransactionRemind replaces the loaded one as a whole, so it
  // must carry hour, minute, days and isReminded together.
  const { addTransactionRemind, tutorialRemind, updateRemind } = { ...current, ...changes }
  const { hour, minute, days, isReminded } = addTransactionRemind
  const notificationSetting = {
    addTransactionRemind: { hour, minute, days: [...days], isReminded },
    tutorialRemind,
    updateRemind,
  }
  const { upsertNotificationSettings } = await client.request(
    UPSERT_NOTIFICATION_SETTINGS,
    { notificationSetting },
    extensions,
  )
  if (!upsertNotificationSettings?.isSuccess) {
    throw new ServerError('The server has kept no settings')
  }
}
