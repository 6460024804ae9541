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
 * Returns the notification settings. A guest's are on the device, an account's on the server. When one screen changes
 * them, all others show the change immediately.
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
    /** Loads the settings. For a guest, the first call creates them. */
    load: async () => {
      await (hasAccount
        ? serverQuery.refetch({ cancelRefetch: false })
        : getNotificationSettingsRealm())
    },
    /** Does nothing before the settings have been loaded, because the other settings could be overwritten. */
    save: (changes: Partial<NotificationSettings>) => {
      if (!settings) return
      if (hasAccount) updateServerSettings(changes)
      else upsertNotificationSettingRealm(changes)
    },
  }
}
