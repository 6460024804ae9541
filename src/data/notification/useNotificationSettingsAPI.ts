import { useQuery } from '@tanstack/react-query'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { getPendingFields } from '@/data/shared/sendEdit'
import { NotificationQueryKeys } from './NotificationQueryKeys'
import { requestNotificationSettings } from './requestNotificationSettings'

const HALF_A_DAY = 12 * 60 * 60 * 1000

/** Returns the settings that the user has changed on this device, but the server has not confirmed. */
function getPendingSettings(): Partial<NotificationSettings> {
  const userId = getUserInfo(store.getState())?._id
  return Object.assign({}, ...getPendingFields(`notifications/${userId}`))
}

/** Loads the settings. Edits that were pending before or after the request are newer than its answer, so they win. */
async function loadSettings() {
  const before = getPendingSettings()
  const settings = await requestNotificationSettings()
  return { ...settings, ...before, ...getPendingSettings() }
}

/** Loads the notification settings of an account. Must be disabled for guests. */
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
