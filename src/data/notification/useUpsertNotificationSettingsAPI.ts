import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/core/server/queryClient'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { NotificationQueryKeys } from './NotificationQueryKeys'
import { sendNotificationSettings } from './sendNotificationSettings'

const queryKey = NotificationQueryKeys.notificationSettings

/** Keeps an account's choice on the server. Every screen has it from the moment it is made. */
export const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationKey: queryKey,
    onMutate: async (changes: Partial<NotificationSettings>) => {
      // An answer that is still on its way knows nothing of the choice.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData<NotificationSettings>(
        queryKey,
        (settings) => settings && { ...settings, ...changes },
      )
    },
    mutationFn: sendNotificationSettings,
    onError: (error) => {
      LoggerService({ funcName: 'useUpsertNotificationSettingsAPI', text: error })
      // The screen keeps the choice; the next one to load gets what the server has.
      queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
    },
  })
