/*
 * Holds the GraphQL operations for the notification settings and for registering and removing a
 * device's token.
 */
import { graphql } from '@/core/server/graphql'

/**
 * The reminder's `hour` is in UTC but its `minute` is in local time, so only the hour is converted
 * for display.
 */
export const NOTIFICATION_SETTINGS = graphql(`
  query notificationSettings {
    notificationSettings {
      tutorialRemind
      updateRemind
      addTransactionRemind {
        hour
        minute
        days
        isReminded
      }
    }
  }
`)

export const UPSERT_NOTIFICATION_SETTINGS = graphql(`
  mutation upsertNotificationSettings($notificationSetting: NotificationSettingInput) {
    upsertNotificationSettings(notificationSetting: $notificationSetting) {
      isSuccess
    }
  }
`)

export const SAVE_DEVICE_TOKEN = graphql(`
  mutation SaveDeviceToken($token: String!, $platform: String) {
    saveDeviceToken(token: $token, platform: $platform) {
      token
      _id
    }
  }
`)

export const REMOVE_DEVICE_TOKEN = graphql(`
  mutation RemoveDeviceToken($token: String!) {
    removeDeviceToken(token: $token) {
      isSuccess
    }
  }
`)
