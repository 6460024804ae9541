import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { useObject } from '@/core/database/RealmProvider'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { NotificationSettings } from '@/core/types/notification'
import { useNotificationAPI } from './useNotificationAPI'
import { useNotificationSettingsAPI } from './useNotificationSettingsAPI'
import { useUpsertNotificationSettingsAPI } from './useUpsertNotificationSettingsAPI'

/**
 * Returns the notification settings, and functions that load and save them. The settings of a guest are stored on the
 * device, and those of an account on the server.
 */
export function useNotificationSettings() {
  const { isPaidRoleByUser: hasAccount } = useRole()
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const localSettings = useObject(NotificationCollection, String(profileId))
  const { getNotificationSettingsRealm, upsertNotificationSettingRealm } = useNotificationAPI()
  const serverQuery = useNotificationSettingsAPI(hasAccount)
  const { mutate: updateServerSettings } = useUpsertNotificationSettingsAPI()
  const settings: NotificationSettings | undefined = hasAccount ? serverQuery.data : localSettings

  return {
    settings,
    isLoading: serverQuery.isFetching,
    /** Loads the settings. If a guest has none yet, creates them. */
    load: async () => {
      await (hasAccount
        ? serverQuery.refetch({ cancelRefetch: false })
        : getNotificationSettingsRealm())
    },
    /**
     * Saves the changed settings. Does nothing until the settings are loaded, so that the unchanged ones are not
     * overwritten.
     */
    save: (changes: Partial<NotificationSettings>) => {
      if (!settings) return
      if (hasAccount) updateServerSettings(changes)
      else upsertNotificationSettingRealm(changes)
    },
  }
}
