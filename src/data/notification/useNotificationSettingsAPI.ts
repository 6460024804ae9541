import { useQuery } from '@tanstack/react-query'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { getPendingFields } from '@/data/shared/sendEdit'
import { NotificationQueryKeys } from './NotificationQueryKeys'
import { requestNotificationSettings } from './requestNotificationSettings'

const HALF_A_DAY = 12 * 60 * 60 * 1000

/** Returns settings that were changed on this device, but are not confirmed by the server yet. */
function getPendingSettings(): Partial<NotificationSettings> {
  const userId = getUserInfo(store.getState())?._id
  return Object.assign({}, ...getPendingFields(`notifications/${userId}`))
}

/**
 * Loads the settings, and applies the user's pending edits to them. The server's answer may not contain these edits
 * yet.
 */
async function loadSettings() {
  const before = getPendingSettings()
  const settings = await requestNotificationSettings()
  return { ...settings, ...before, ...getPendingSettings() }
}

/** Loads the notification settings of an account. Pass `false` for guests, who have no settings on the server. */
export const useNotificationSettingsAPI = (enabled: boolean) =>
  useQuery({
    queryKey: NotificationQueryKeys.notificationSettings,
    queryFn: loadSettings,
    enabled,
    staleTime: HALF_A_DAY,
    gcTime: HALF_A_DAY,
    refetchInterval: HALF_A_DAY,
    retry: 1,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useNotificationSettingsAPI', text: error }),
    },
  })
