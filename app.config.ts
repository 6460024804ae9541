import type { ExpoConfig } from 'expo/config'
import {
  CodeGenerator,
  type ConfigPlugin,
  withEntitlementsPlist,
  withMainActivity,
} from 'expo/config-plugins'
import { version } from './package.json'
import type { Language } from './src/core/constants/languages'

type Plugin = NonNullable<ExpoConfig['plugins']>[number]

const image = (name: string) => `./src/core/assets/images/${name}.png`

/**
 * The settings that are compiled into the app. An environment variable with the same name overrides the
 * default, which suits local development. An empty value disables the feature that needs it.
 */
const BUILD_VALUES = {
  ENV: 'development',
  API_URL: 'http://localhost:4321/graphql',
  API_APP_VERSION: '',
  API_APP_SECRET: '',
  METEOR_CONNECT_URL: 'ws://localhost:4321/websocket',
  IOS_APP_NAME: 'TRFinance',
  ANDROID_APP_NAME: 'TRFinance',
  ANDROID_PACKAGE_NAME: 'com.taviro.trfinance',
  APPSTORE_ID: '',
  EMAIL_SUPPORT: '',
  LINK_DOMAIN: '',
  GOOGLE_WEBCLIENTID: '',
  GOOGLE_WEBCLIENTID_IOS: '',
  FACEBOOK_APP_ID: '',
  SERVICE_ID: '',
  REDIRECT_URI: '',
  SENTRY_DSN: '',
  REMOTE_CONFIG_URL: '',
  ANALYTICS_URL: '',
}

type BuildValue = keyof typeof BUILD_VALUES

const getBuildValue = (key: BuildValue) => process.env[key] ?? BUILD_VALUES[key]

const isProduction = getBuildValue('ENV') === 'production'

/** Credentials and settings of the native build. */
const {
  APPLE_TEAM_ID,
  APPLE_CRITICAL_ALERTS,
  BUILD_NUMBER = '1',
  GOOGLE_SERVICES_JSON,
  GOOGLE_SERVICE_INFO_PLIST,
  SENTRY_AUTH_TOKEN,
  SENTRY_ORG,
  SENTRY_PROJECT,
} = process.env

/** The reasons that iOS shows when it asks the user for a permission. */
const PURPOSES = {
  en: {
    NSCameraUsageDescription: 'Take a photo for your picture or the picture of an account profile.',
    NSPhotoLibraryUsageDescription:
      'Choose a photo for your picture or the picture of an account profile.',
    NSMicrophoneUsageDescription: 'Tell Tavi Ro your expenses and incomes instead of typing them.',
    NSSpeechRecognitionUsageDescription:
      'Your words are turned into text, which you can check before you send it.',
  },
  vi: {
    NSCameraUsageDescription: 'Chụp ảnh đại diện cho bạn hoặc cho hồ sơ tài khoản.',
    NSPhotoLibraryUsageDescription: 'Chọn ảnh đại diện cho bạn hoặc cho hồ sơ tài khoản.',
    NSMicrophoneUsageDescription: 'Nói với Tavi Ro các khoản thu chi thay vì phải gõ.',
    NSSpeechRecognitionUsageDescription:
      'Lời nói của bạn được chuyển thành chữ để bạn kiểm tra trước khi gửi.',
  },
} satisfies Record<Language, object>

/**
 * Removes an entitlement that requires a paid Apple developer account. A library adds it to every build, and
 * without such an account, the app could not be installed on a phone.
 */
const withoutPaidEntitlements: ConfigPlugin = (config) =>
  withEntitlementsPlist(config, (result) => {
    delete result.modResults['com.apple.developer.applesignin']
    return result
  })

/**
 * Prevents Android from opening the same link again when it restores the app. The token in an e-mail works
 * only once, so hours later, the user would see the form for a new password again.
 */
const withoutUsedLinks: ConfigPlugin = (config) =>
  withMainActivity(config, (result) => {
    const { contents } = CodeGenerator.mergeContents({
      tag: 'spent-links',
      src: result.modResults.contents,
      anchor: /super\.onCreate/,
      offset: 0,
      comment: '//',
      newSrc: `    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent.data = null`,
    })
    result.modResults.contents = contents
    return result
  })

const plugins: Plugin[] = [
  'expo-sqlite',
  // The plugin's rules would exclude the records from Android's backup, and a guest has no other copy. It is
  // safe to include the secrets, because their encryption key never leaves the phone.
  ['expo-secure-store', { faceIDPermission: false, configureAndroidBackup: false }],
  [
    'expo-splash-screen',
    { image: image('splash'), imageWidth: 200, backgroundColor: '#FFFFFF', resizeMode: 'contain' },
  ],
  [
    'expo-notifications',
    {
      icon: image('small_ic'),
      color: '#A3C200',
      defaultChannel: 'tavi-ro',
      mode: isProduction ? 'production' : 'development',
      enableRemoteNotifications: APPLE_TEAM_ID !== undefined,
    },
  ],
  [
    'expo-speech-recognition',
    {
      microphonePermission: PURPOSES.en.NSMicrophoneUsageDescription,
      speechRecognitionPermission: PURPOSES.en.NSSpeechRecognitionUsageDescription,
    },
  ],
  ['react-native-permissions', { iosPermissions: ['Camera', 'PhotoLibrary', 'Microphone'] }],
]

if (GOOGLE_SERVICES_JSON || GOOGLE_SERVICE_INFO_PLIST) {
  plugins.push('@react-native-google-signin/google-signin')
}
// Uploads the source maps of a release. The reporting service requires a token for this.
if (SENTRY_AUTH_TOKEN) {
  plugins.push(['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }])
}

const linkDomain = getBuildValue('LINK_DOMAIN')
const facebookAppId = getBuildValue('FACEBOOK_APP_ID')

// Passes the values through an environment variable, because Metro builds again when one changes. The app
// configuration in a web page is cached without checking the values, and could be from another build.
process.env.EXPO_PUBLIC_BUILD_VALUES = JSON.stringify({
  ...Object.fromEntries(
    Object.keys(BUILD_VALUES).map((key) => [key, getBuildValue(key as BuildValue)]),
  ),
  // Without this file, signing in with Google would fail. An empty client id hides the button.
  GOOGLE_WEBCLIENTID_IOS: GOOGLE_SERVICE_INFO_PLIST ? getBuildValue('GOOGLE_WEBCLIENTID_IOS') : '',
  VERSION: version,
  BUILD_NUMBER,
  CRITICAL_ALERTS: APPLE_CRITICAL_ALERTS ?? '',
  APPLE_SIGN_IN: APPLE_TEAM_ID ? '1' : '',
  PUSH_PLATFORMS: [GOOGLE_SERVICES_JSON && 'android', APPLE_TEAM_ID && 'ios']
    .filter(Boolean)
    .join(),
})

const config: ExpoConfig = {
  name: 'TRFinance',
  slug: 'tavi-ro',
  version,
  // Facebook returns to the app through a URL scheme that contains the Facebook app's id.
  scheme: facebookAppId ? ['taviro', `fb${facebookAppId}`] : 'taviro',
  icon: image('app-icon'),
  // Sizes are calculated once, when the app starts, so the screen must not rotate.
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  locales: Object.fromEntries(
    Object.entries(PURPOSES).map(([language, purposes]) => [
      language,
      { ios: { CFBundleDisplayName: getBuildValue('IOS_APP_NAME'), ...purposes } },
    ]),
  ),
  ios: {
    bundleIdentifier: getBuildValue('ANDROID_PACKAGE_NAME'),
    buildNumber: BUILD_NUMBER,
    supportsTablet: true,
    appleTeamId: APPLE_TEAM_ID,
    usesAppleSignIn: APPLE_TEAM_ID !== undefined,
    associatedDomains: APPLE_TEAM_ID && linkDomain ? [`applinks:${linkDomain}`] : undefined,
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
    infoPlist: {
      ...PURPOSES.en,
      ITSAppUsesNonExemptEncryption: false,
    },
    entitlements: APPLE_CRITICAL_ALERTS
      ? { 'com.apple.developer.usernotifications.critical-alerts': true }
      : {},
  },
  android: {
    package: getBuildValue('ANDROID_PACKAGE_NAME'),
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: { foregroundImage: image('adaptive-icon'), backgroundColor: '#2D3A45' },
    googleServicesFile: GOOGLE_SERVICES_JSON,
    // Only applies at the start. Afterwards, `useKeyboardAvoidingMode` sets the mode.
    softwareKeyboardLayoutMode: 'resize',
    permissions: [
      'android.permission.CAMERA',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.VIBRATE',
    ],
    // Development builds need this permission to show errors above the app.
    blockedPermissions: isProduction ? ['android.permission.SYSTEM_ALERT_WINDOW'] : [],
    intentFilters: linkDomain
      ? [
          {
            action: 'VIEW',
            autoVerify: true,
            category: ['BROWSABLE', 'DEFAULT'],
            data: ['/verify-email', '/reset-password', '/invite-group'].map((pathPrefix) => ({
              scheme: 'https',
              host: linkDomain,
              pathPrefix,
            })),
          },
        ]
      : [],
  },
  web: { bundler: 'metro', output: 'single', favicon: image('favicon') },
  plugins,
  experiments: {
    reactCompiler: true,
    // In this mode, the page can detect that a file has failed to load, for example during a release, and retry.
    chunking: { mode: 'granular' },
  },
}

export default withoutUsedLinks(APPLE_TEAM_ID ? config : withoutPaidEntitlements(config))
