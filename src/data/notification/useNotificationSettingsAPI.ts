import { useQuery } from '@tanstack/react-query'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { LoggerService } from '@/core/utils/logger'
import { unsentOf } from '@/data/user/unsentOf'
import { NotificationQueryKeys } from './NotificationQueryKeys'
import { requestNotificationSettings } from './requestNotificationSettings'

const HALF_A_DAY = 12 * 60 * 60 * 1000

const unsentSettings = () => unsentOf(getUserInfo(store.getState())?._id)?.notifications

/** What was chosen here and is still to be sent is newer than the answer. */
async function loadSettings() {
  const before = unsentSettings()
  const settings = await requestNotificationSettings()
  return { ...settings, ...before, ...unsentSettings() }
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
