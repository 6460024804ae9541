import { client } from '@/core/server/client'
import { ServerError } from '@/core/server/ServerError'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { NotificationSettings } from '@/core/types/notification'
import { sendChange } from '@/data/shared/sendChange'
import { UPSERT_NOTIFICATION_SETTINGS } from './documents'
import { requestNotificationSettings } from './useNotificationSettingsAPI'

/** Has the server keep what the account has chosen. A second try waits for a connection. */
export const sendNotificationSettings = (changes: Partial<NotificationSettings>) =>
  sendChange<Partial<NotificationSettings>, void>({
    thing: `notification/${getUserInfo(store.getState())?._id}`,
    prepare: () => changes,
    async request(sent, order) {
      // The server takes them as a whole. What was not changed here may have been on another device.
      const present = await requestNotificationSettings()
      const { addTransactionRemind, tutorialRemind, updateRemind } = { ...present, ...sent }
      const { hour, minute, days, isReminded } = addTransactionRemind
      const notificationSetting = {
        addTransactionRemind: { hour, minute, days: [...days], isReminded },
        tutorialRemind,
        updateRemind,
      }
      const { upsertNotificationSettings } = await client.request(
        UPSERT_NOTIFICATION_SETTINGS,
        { notificationSetting },
        order,
      )
      if (!upsertNotificationSettings?.isSuccess) {
        throw new ServerError('The server has kept no settings')
      }
    },
    networkMode: 'offlineFirst',
  })
