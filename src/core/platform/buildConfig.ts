/** Every value that a build is given; `app.config.ts` says where they come from. */
type ConfigKey =
  | 'ENV'
  | 'SENTRY_DSN'
  | 'METEOR_CONNECT_URL'
  | 'API_URL'
  | 'API_APP_SECRET'
  | 'API_APP_VERSION'
  | 'GOOGLE_WEBCLIENTID'
  | 'GOOGLE_WEBCLIENTID_IOS'
  | 'FACEBOOK_APP_ID'
  | 'APPLE_SIGN_IN'
  | 'SERVICE_ID'
  | 'REDIRECT_URI'
  | 'EMAIL_SUPPORT'
  | 'APPSTORE_ID'
  | 'ANDROID_PACKAGE_NAME'
  | 'IOS_APP_NAME'
  | 'ANDROID_APP_NAME'
  | 'LINK_DOMAIN'
  | 'REMOTE_CONFIG_URL'
  | 'ANALYTICS_URL'
  | 'PUSH_PLATFORMS'
  | 'CRITICAL_ALERTS'
  | 'VERSION'
  | 'BUILD_NUMBER'

// Written out, because the build puts the value in the place of these very words.
const values: Partial<Record<ConfigKey, string>> = JSON.parse(
  process.env.EXPO_PUBLIC_BUILD_VALUES ?? '{}',
)

/** The build's value for a key, "" when the build was given none. */
export function getConfigValue(key: ConfigKey): string {
  return values[key] ?? ''
}
