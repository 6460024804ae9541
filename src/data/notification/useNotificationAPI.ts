/*
 * Keeps one settings record per guest profile in the local database, with the profile id as its
 * key. Loading returns the stored record, or creates it from the defaults and plans the matching
 * reminder; saving updates the record under the same id. Both functions log a failure instead of
 * throwing it, so a failed load gives undefined and a failed save looks like a finished one to the
 * caller.
 */
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { ObjectId } from '@/core/database/objectId'
import { useRealm } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { convertToUtcHour, NOTIFICATION_SETTINGS_DEFAULT } from './notificationSettings'
import { createTriggerNotification } from './reminder'

/**
 * Returns functions that load and save a guest's notification settings, which are stored on the device. For accounts,
 * use `useNotificationSettingsAPI` and `useUpsertNotificationSettingsAPI`.
 */
export function useNotificationAPI() {
  const realm = useRealm()
  const profileId = useAppSelector(getSelectedAccountProfileId)

  async function getNotificationSettingsRealm() {
    try {
      if (!ObjectId.isValid(profileId)) throw new Error('No profile is selected')
      const stored = realm.get(NotificationCollection, profileId)
      if (stored) return stored

      const { addTransactionRemind, ...otherSettings } = NOTIFICATION_SETTINGS_DEFAULT
      const { hour, minute, days } = addTransactionRemind
      // The lookup is repeated inside the write because an overlapping load may have created the
      // record since the first lookup. Both calls then return the same record.
      const created = await realm.write(
        () =>
          realm.get(NotificationCollection, profileId) ??
          realm.create(
            NotificationCollection,
            NotificationCollection.generate({
              _id: profileId,
              addTransactionRemind: { ...addTransactionRemind, hour: convertToUtcHour(hour) },
              ...otherSettings,
            }),
          ),
      )
      // The reminder takes the default hour as it is, while the record above holds the result of
      // convertToUtcHour. Loads that find a stored record return earlier and leave the planned
      // reminder alone.
      createTriggerNotification({ time: { hour, minute }, frequency: days })
      return created
    } catch (error) {
      LoggerService({ funcName: 'getNotificationSettingsRealm', text: error })
      return undefined
    }
  }

  async function upsertNotificationSettingRealm(changes: Partial<NotificationSettings>) {
    try {
      await realm.write(() => realm.update(NotificationCollection, String(profileId), changes))
    } catch (error) {
      LoggerService({ funcName: 'upsertNotificationSettingRealm', text: error })
    }
  }

  return { getNotificationSettingsRealm, upsertNotificationSettingRealm }
}
