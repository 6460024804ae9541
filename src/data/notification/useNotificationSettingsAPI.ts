import { useQuery } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { LoggerService } from '@/core/utils/logger'
import { NOTIFICATION_SETTINGS } from './documents'
import { NotificationQueryKeys } from './NotificationQueryKeys'

const HALF_A_DAY = 12 * 60 * 60 * 1000

/** What an account has chosen, which the server keeps; `enabled` for everybody but the guest. */
export const useNotificationSettingsAPI = (enabled: boolean) =>
  useQuery({
    queryKey: NotificationQueryKeys.notificationSettings,
    queryFn: async () => (await client.request(NOTIFICATION_SETTINGS)).notificationSettings,
    enabled,
    staleTime: HALF_A_DAY,
    gcTime: HALF_A_DAY,
    refetchInterval: HALF_A_DAY,
    retry: 1,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useNotificationSettingsAPI', text: error }),
    },
  })
