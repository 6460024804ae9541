import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { queryClient } from '@/core/server/queryClient'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { UPSERT_NOTIFICATION_SETTINGS } from './documents'
import { NotificationQueryKeys } from './NotificationQueryKeys'

const queryKey = NotificationQueryKeys.notificationSettings

/**
 * Keeps an account's choice on the server, always the whole of it. Every screen has it from the moment it
 * is made. The server gets one choice after the other; a second try waits for a connection, and a late one
 * brings the newest.
 */
export const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationKey: queryKey,
    scope: { id: queryKey[0] },
    onMutate: async (chosen: NotificationSettings) => {
      // An answer that is still on its way knows nothing of the choice.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData(queryKey, chosen)
    },
    mutationFn: async () => {
      const newest = queryClient.getQueryData<NotificationSettings>(queryKey)
      // Whoever chose has signed out.
      if (!newest) return
      const { days, ...remind } = newest.addTransactionRemind
      const answer = await client.request(UPSERT_NOTIFICATION_SETTINGS, {
        notificationSetting: { ...newest, addTransactionRemind: { ...remind, days: [...days] } },
      })
      if (!answer.upsertNotificationSettings?.isSuccess) {
        throw new Error('The server has kept no settings')
      }
    },
    networkMode: 'offlineFirst',
    retry: 1,
    onError: (error) => {
      LoggerService({ funcName: 'useUpsertNotificationSettingsAPI', text: error })
      // The screen keeps the choice; the next one to load gets what the server has.
      queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
    },
  })
