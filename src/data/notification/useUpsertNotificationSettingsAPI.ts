import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/core/server/queryClient'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { editNotificationSettings } from './editNotificationSettings'
import { NotificationQueryKeys } from './NotificationQueryKeys'

const queryKey = NotificationQueryKeys.notificationSettings

/** Saves changed notification settings of an account. All screens show the change immediately. */
export const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationKey: queryKey,
    onMutate: async (changes: Partial<NotificationSettings>) => {
      // A running request may return the settings from before the change.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData<NotificationSettings>(
        queryKey,
        (settings) => settings && { ...settings, ...changes },
      )
    },
    mutationFn: editNotificationSettings,
    onError: (error) => {
      LoggerService({ funcName: 'useUpsertNotificationSettingsAPI', text: error })
      // The screen keeps showing the change. The next screen that loads the settings gets them from the server.
      queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
    },
  })
