/** The names of the values that are set when the app is built. `app.config.ts` defines where they come from. */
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

// Do not destructure `process.env`: the build replaces exactly this expression with the value.
const values: Partial<Record<ConfigKey, string>> = JSON.parse(
  process.env.EXPO_PUBLIC_BUILD_VALUES ?? '{}',
)

/** Returns a value that was set when the app was built, or an empty string if it is missing. */
export function getConfigValue(key: ConfigKey): string {
  return values[key] ?? ''
}
