import { useMutation } from '@tanstack/react-query'
import { queryClient } from '@/core/server/queryClient'
import { retryOnce } from '@/core/server/retryOnce'
import { SessionOverError } from '@/core/server/SessionOverError'
import { presentSession } from '@/core/store/presentSession'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { NotificationQueryKeys } from './NotificationQueryKeys'
import { sendNotificationSettings } from './sendNotificationSettings'
import { requestNotificationSettings } from './useNotificationSettingsAPI'

const queryKey = NotificationQueryKeys.notificationSettings

interface Choice {
  changes: Partial<NotificationSettings>
  /** Whose choice it is: by the time that it is sent, somebody else may have signed in. */
  session: string | null
}

/**
 * Keeps an account's choice on the server. Every screen has it from the moment it is made. The server gets
 * one choice after the other; a second try waits for a connection.
 */
export const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationKey: queryKey,
    scope: { id: queryKey[0] },
    onMutate: async ({ changes }: Choice) => {
      // An answer that is still on its way knows nothing of the choice.
      await queryClient.cancelQueries({ queryKey })
      queryClient.setQueryData<NotificationSettings>(
        queryKey,
        (settings) => settings && { ...settings, ...changes },
      )
    },
    mutationFn: async ({ changes, session }) => {
      if (presentSession() !== session) throw new SessionOverError()
      // The server takes them as a whole. What was not changed here may have been on another device.
      const present = await requestNotificationSettings()
      await sendNotificationSettings({ ...present, ...changes })
    },
    networkMode: 'offlineFirst',
    retry: retryOnce,
    onError: (error) => {
      LoggerService({ funcName: 'useUpsertNotificationSettingsAPI', text: error })
      // The screen keeps the choice; the next one to load gets what the server has.
      queryClient.invalidateQueries({ queryKey, refetchType: 'none' })
    },
  })
