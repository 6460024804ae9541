/**
 * Holds the React Query key for the account's notification settings.
 */
export const NotificationQueryKeys = { notificationSettings: ['notificationSettings'] } as const
