import { useQuery } from '@tanstack/react-query'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { getPendingFields } from '@/data/shared/sendEdit'
import { NotificationQueryKeys } from './NotificationQueryKeys'
import { requestNotificationSettings } from './requestNotificationSettings'

const HALF_A_DAY = 12 * 60 * 60 * 1000

/** Returns what the user has edited here and the server has not answered. */
function getPendingSettings(): Partial<NotificationSettings> {
  const userId = getUserInfo(store.getState())?._id
  return Object.assign({}, ...getPendingFields(`notifications/${userId}`))
}

/** An edit that was pending before or after the request is newer than its answer. */
async function loadSettings() {
  const before = getPendingSettings()
  const settings = await requestNotificationSettings()
  return { ...settings, ...before, ...getPendingSettings() }
}

/** What an account has chosen, which the server keeps; `enabled` for everybody but the guest. */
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
