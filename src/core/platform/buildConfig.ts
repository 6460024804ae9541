import Constants from 'expo-constants'

/** Every value that a build is given. `app.config.ts` fills them from environment variables. */
export const CONFIG_KEYS = [
  'ENV',
  'SENTRY_DSN',
  'METEOR_CONNECT_URL',
  'API_URL',
  'API_APP_SECRET',
  'API_APP_VERSION',
  'GOOGLE_WEBCLIENTID',
  'GOOGLE_WEBCLIENTID_IOS',
  'FACEBOOK_APP_ID',
  'SERVICE_ID',
  'REDIRECT_URI',
  'EMAIL_SUPPORT',
  'APPSTORE_ID',
  'ANDROID_PACKAGE_NAME',
  'IOS_APP_NAME',
  'ANDROID_APP_NAME',
  'LINK_DOMAIN',
  'REMOTE_CONFIG_URL',
  'ANALYTICS_URL',
  'PUSH_PLATFORMS',
  'CRITICAL_ALERTS',
] as const

export type ConfigKey = (typeof CONFIG_KEYS)[number]

/** The build's value for a key, "" when the build was given none. */
export function getConfigValue(key: ConfigKey): string {
  const value: unknown = Constants.expoConfig?.extra?.[key]
  return typeof value === 'string' ? value : ''
}
