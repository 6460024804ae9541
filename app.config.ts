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
 * What the app is told about the world outside, each from the environment variable of its name.
 * The defaults are those of a developer's machine; without a value the feature behind it is off.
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

const value = (key: BuildValue) => process.env[key] ?? BUILD_VALUES[key]

const isProduction = value('ENV') === 'production'

/** Files and rights that only the native build needs; the app itself never sees them. */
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

/** Why iOS is asked for the camera and the like, as it tells the person. */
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
 * Rights that Apple grants to paid accounts only. The libraries claim them for every build, and
 * nobody without such an account could then put the app on a phone of their own.
 */
const withoutPaidRights: ConfigPlugin = (config) =>
  withEntitlementsPlist(config, (result) => {
    delete result.modResults['com.apple.developer.applesignin']
    return result
  })

/**
 * Android starts an app that it had ended with the link that once opened it. A mail's token works once:
 * hours after using it, a person would meet the form for a new password again.
 */
const withoutSpentLinks: ConfigPlugin = (config) =>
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
  // Its rules for Android's backup would leave out the records, which a guest has nowhere else. The
  // secrets that get in without them are sealed with a key that never leaves the phone.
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
// Uploads the source maps of a release, which the reporting service lets nobody do without a token.
if (SENTRY_AUTH_TOKEN) {
  plugins.push(['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }])
}

const linkDomain = value('LINK_DOMAIN')
const facebookAppId = value('FACEBOOK_APP_ID')

// The values travel in the bundle, as a variable that Metro's cache watches. The copy of this file's
// configuration that a page gets is cached without a look at the values, and may be another build's.
process.env.EXPO_PUBLIC_BUILD_VALUES = JSON.stringify({
  ...Object.fromEntries(Object.keys(BUILD_VALUES).map((key) => [key, value(key as BuildValue)])),
  // Without the file the library has no client id of its own, and a press of the button would fail.
  GOOGLE_WEBCLIENTID_IOS: GOOGLE_SERVICE_INFO_PLIST ? value('GOOGLE_WEBCLIENTID_IOS') : '',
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
  // The provider sends its answer to a scheme that carries the app's id with it.
  scheme: facebookAppId ? ['taviro', `fb${facebookAppId}`] : 'taviro',
  icon: image('app-icon'),
  // Sizes are worked out once, from the screen as it is when the app starts.
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  locales: Object.fromEntries(
    Object.entries(PURPOSES).map(([language, purposes]) => [
      language,
      { ios: { CFBundleDisplayName: value('IOS_APP_NAME'), ...purposes } },
    ]),
  ),
  ios: {
    bundleIdentifier: value('ANDROID_PACKAGE_NAME'),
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
    package: value('ANDROID_PACKAGE_NAME'),
    versionCode: Number(BUILD_NUMBER),
    adaptiveIcon: { foregroundImage: image('adaptive-icon'), backgroundColor: '#2D3A45' },
    googleServicesFile: GOOGLE_SERVICES_JSON,
    // For the start alone: from then on `useRoomForKeyboard` chooses.
    softwareKeyboardLayoutMode: 'resize',
    permissions: [
      'android.permission.CAMERA',
      'android.permission.SCHEDULE_EXACT_ALARM',
      'android.permission.VIBRATE',
    ],
    // Lets a developer's build draw its error reports over everything.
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
    // The way of splitting in which a page notices that a file has not come as it should, as while a
    // server is being updated, and can ask for it again.
    chunking: { mode: 'granular' },
  },
}

export default withoutSpentLinks(APPLE_TEAM_ID ? config : withoutPaidRights(config))
