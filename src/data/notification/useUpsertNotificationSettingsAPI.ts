import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import type { NotificationSettings } from '@/core/types/notification'
import { LoggerService } from '@/core/utils/logger'
import { UPSERT_NOTIFICATION_SETTINGS } from './documents'

/** Keeps an account's choice on the server, always the whole of it. */
export const useUpsertNotificationSettingsAPI = () =>
  useMutation({
    mutationFn: (notificationSetting: NotificationSettings) =>
      client.request(UPSERT_NOTIFICATION_SETTINGS, { notificationSetting }),
    retry: 1,
    onError: (error) =>
      LoggerService({ funcName: 'useUpsertNotificationSettingsAPI', text: error }),
  })
