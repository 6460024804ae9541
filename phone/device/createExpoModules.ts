/*
 * Builds the object through which an app reaches Expo's native side, with small implementations
 * for the modules whose answers matter. Each module's functions are copied onto a new EventEmitter
 * and wrapped by createNativeModule, which supplies stubs for other names. Secrets live in the
 * caller's map and SQLite files under the caller's folder, so a second call with the same Storage
 * finds what the first one left.
 */
import { randomUUID } from 'node:crypto'
import { createNativeModule } from './createNativeModule'
import { createSqliteModule } from './createSqliteModule'
import { EventEmitter } from './EventEmitter'
import { fetchModule } from './network'
import type { Storage } from './Storage'

/** Modules whose results the app does not need. */
const EMPTY_MODULES = [
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoBattery',
  'ExpoCryptoAES',
  'ExpoImage',
  'ExpoIntentLauncher',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationsEmitter',
  'ExpoNotificationsHandlerModule',
  'ExpoPushTokenManager',
  'ExpoSpeechRecognition',
  'ExpoSystemUI',
  'ExpoWebBrowser',
  'ExponentConstants',
  'FileSystem',
  'NotificationsServerRegistrationModule',
]

/** Creates Expo's native modules. A module that is missing here is missing on Android as well. */
export function createExpoModules({ folder, secrets }: Storage) {
  const modules: Record<string, object> = {
    ExpoApplication: { nativeApplicationVersion: '1.1.0', nativeBuildVersion: '1' },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoCrypto: { randomUUID },
    ExpoDevice: { brand: 'google', modelName: 'Pixel', osVersion: '15' },
    ExpoFetchModule: fetchModule,
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: async () => {} },
    ExpoLocalization: {
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', currencyCode: 'USD' }],
      getCalendars: () => [{ timeZone: 'Asia/Ho_Chi_Minh' }],
    },
    ExpoNotificationPermissionsModule: {
      requestPermissionsAsync: async () => ({ granted: true, status: 'granted' }),
    },
    ExpoNotificationScheduler: { getAllScheduledNotificationsAsync: async () => [] },
    ExpoSecureStore: {
      // An unknown key gives null, while a stored empty string is returned as it is, because ??
      // replaces only null and undefined.
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      // The value comes before the key here. `void` drops the Map that set returns, so the promise
      // resolves to undefined.
      setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    ExpoSplashScreen: { preventAutoHideAsync: async () => true },
    ExpoSQLite: createSqliteModule(folder),
  }
  // Runs after the literal above, so a name in both places would lose its implementation. On such
  // an empty module, a function ending in Async resolves to null.
  for (const name of EMPTY_MODULES) modules[name] = {}
  return {
    EventEmitter,
    NativeModule: EventEmitter,
    SharedObject: EventEmitter,
    SharedRef: EventEmitter,
    uuidv4: randomUUID,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
    modules: Object.fromEntries(
      Object.entries(modules).map(([name, module]) => [
        name,
        createNativeModule(Object.assign(new EventEmitter(), module)),
      ]),
    ),
  }
}
