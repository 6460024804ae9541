import { useMutation, useQuery } from '@tanstack/react-query'
import { NotificationCollection } from '@/core/database/collections/NotificationCollection'
import { ObjectId } from '@/core/database/objectId'
import { useRealm } from '@/core/database/RealmProvider'
import { client } from '@/core/server/client'
import { useSignOut } from '@/core/session/useSignOut'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { LoggerService } from '@/core/utils/logger'
import {
  NOTIFICATION_SETTINGS,
  REMOVE_DEVICE_TOKEN,
  SAVE_DEVICE_TOKEN,
  UPSERT_NOTIFICATION_SETTINGS,
} from './documents'
import {
  NOTIFICATION_SETTINGS_DEFAULT,
  type NotificationSettings,
  toStoredHour,
} from './notificationSettings'
import { createTriggerNotification } from './reminder'

export const NotificationQueryKeys = { notificationSettings: ['notificationSettings'] } as const

const HALF_A_DAY = 12 * 60 * 60 * 1000

const log = (funcName: string) => (error: unknown) => LoggerService({ funcName, text: error })

/** An account's settings live on the server, the guest's beside its profile on the device. */
export function useNotificationAPI() {
  const realm = useRealm()
  const profileId = useAppSelector(getSelectedAccountProfileId)

  async function getNotificationSettingsRealm() {
    try {
      if (!ObjectId.isValid(profileId)) throw new Error('No profile is selected')
      const stored = realm.get(NotificationCollection, profileId)
      if (stored) return stored

      const { addTransactionRemind, ...notices } = NOTIFICATION_SETTINGS_DEFAULT
      const { hour, minute, days } = addTransactionRemind
      const created = await realm.write(() =>
        realm.create(
          NotificationCollection,
          NotificationCollection.generate({
            _id: profileId,
            addTransactionRemind: { ...addTransactionRemind, hour: toStoredHour(hour) },
            ...notices,
          }),
        ),
      )
      createTriggerNotification({ time: { hour, minute }, frequency: days })
      return created
    } catch (error) {
      log('getNotificationSettingsRealm')(error)
      return undefined
    }
  }

  async function upsertNotificationSettingRealm(changes: Partial<NotificationSettings>) {
    try {
      await realm.write(() => realm.update(NotificationCollection, String(profileId), changes))
    } catch (error) {
      log('upsertNotificationSettingRealm')(error)
    }
  }

  return {
    getNotificationSettingsRealm,
    upsertNotificationSettingRealm,
    useNotificationSettingsAPI,
    useUpsertNotificationSettingsAPI,
    useSaveDeviceTokenAPI,
    useRemoveDeviceTokenAPI,
  }
}

function useNotificationSettingsAPI(enabled: boolean) {
  return useQuery({
    queryKey: NotificationQueryKeys.notificationSettings,
    queryFn: async () => {
      try {
        return (await client.request(NOTIFICATION_SETTINGS)).notificationSettings
      } catch (error) {
        log('useNotificationSettingsAPI')(error)
        throw error
      }
    },
    enabled,
    staleTime: HALF_A_DAY,
    gcTime: HALF_A_DAY,
    refetchInterval: HALF_A_DAY,
    retry: 1,
  })
}

const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationFn: (notificationSetting: NotificationSettings) =>
      client.request(UPSERT_NOTIFICATION_SETTINGS, { notificationSetting }),
    retry: 1,
    onError: log('useUpsertNotificationSettingsAPI'),
  })

const useSaveDeviceTokenAPI = () =>
  useMutation({
    mutationFn: (device: { token: string; platform: string }) =>
      client.request(SAVE_DEVICE_TOKEN, device),
    retry: 1,
    onError: log('useSaveDeviceTokenAPI'),
  })

/** A device that cannot take its token back signs out all the same. */
function useRemoveDeviceTokenAPI() {
  const { onSignOut } = useSignOut()
  return useMutation({
    mutationFn: (token: string) => client.request(REMOVE_DEVICE_TOKEN, { token }),
    retry: 1,
    onError: (error) => {
      log('useRemoveDeviceTokenAPI')(error)
      onSignOut()
    },
  })
}
