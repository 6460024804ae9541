import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/core/server/queryClient'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { editNotificationSettings } from './editNotificationSettings'
import { NotificationQueryKeys } from './NotificationQueryKeys'

const queryKey = NotificationQueryKeys.notificationSettings

/** Saves changed notification settings of an account. All screens show the change before the server has answered. */
export const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationKey: queryKey,
    onMutate: async (changes: Partial<NotificationSettings>) => {
      // Cancel running requests, because their answers may not contain the change yet.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData<NotificationSettings>(
        queryKey,
        (settings) => settings && { ...settings, ...changes },
      )
    },
    mutationFn: editNotificationSettings,
    onError: (error) => {
      LoggerService({ funcName: 'useUpsertNotificationSettingsAPI', text: error })
      // Keep the cached settings for now, but reload them when the next screen needs them.
      queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
    },
  })
