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
 * The present settings, the guest's from the device and everybody else's from the server. What one
 * screen saves is at once what all of them show.
 */
export function useNotificationSettings() {
  const { isPaidRoleByUser: hasAccount } = useRole()
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const onDevice = useObject(NotificationCollection, String(profileId))
  const { getNotificationSettingsRealm, upsertNotificationSettingRealm } = useNotificationAPI()
  const onServer = useNotificationSettingsAPI(hasAccount)
  const { mutate: upsertOnServer } = useUpsertNotificationSettingsAPI()
  const settings: NotificationSettings | undefined = hasAccount ? onServer.data : onDevice

  return {
    settings,
    isLoading: onServer.isFetching,
    /** Reads them anew; the first time makes those of a guest. */
    load: async () => {
      await (hasAccount
        ? onServer.refetch({ cancelRefetch: false })
        : getNotificationSettingsRealm())
    },
    /** Nothing is saved before there are settings, so that a change leaves the others as they are. */
    save: (changes: Partial<NotificationSettings>) => {
      if (!settings) return
      if (hasAccount) upsertOnServer(changes)
      else upsertNotificationSettingRealm(changes)
    },
  }
}
