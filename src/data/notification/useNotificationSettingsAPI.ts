import { useQuery } from '@tanstack/react-query'
import { DAY_OF_WEEK } from '@/core/constants/weekDays'
import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { NOTIFICATION_SETTINGS } from './documents'
import { NotificationQueryKeys } from './NotificationQueryKeys'

const HALF_A_DAY = 12 * 60 * 60 * 1000

/** What the server does not name was never turned on. */
function toSettings({
  notificationSettings,
}: ResultOf<typeof NOTIFICATION_SETTINGS>): NotificationSettings {
  const remind = notificationSettings?.addTransactionRemind
  return {
    addTransactionRemind: {
      hour: remind?.hour ?? 0,
      minute: remind?.minute ?? 0,
      days: DAY_OF_WEEK.map(({ key }) => key).filter((day) => remind?.days?.includes(day)),
      isReminded: remind?.isReminded ?? false,
    },
    tutorialRemind: notificationSettings?.tutorialRemind ?? false,
    updateRemind: notificationSettings?.updateRemind ?? false,
  }
}

export const requestNotificationSettings = async () =>
  toSettings(await client.request(NOTIFICATION_SETTINGS))

/** What an account has chosen, which the server keeps; `enabled` for everybody but the guest. */
export const useNotificationSettingsAPI = (enabled: boolean) =>
  useQuery({
    queryKey: NotificationQueryKeys.notificationSettings,
    queryFn: requestNotificationSettings,
    enabled,
    staleTime: HALF_A_DAY,
    gcTime: HALF_A_DAY,
    refetchInterval: HALF_A_DAY,
    retry: 1,
    meta: {
      onError: (error) => LoggerService({ funcName: 'useNotificationSettingsAPI', text: error }),
    },
  })
