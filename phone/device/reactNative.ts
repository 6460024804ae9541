/*
 * Supplies the native modules that React Native looks up by name. The returned function builds a
 * module on its first lookup from the constants and functions kept under that name, and
 * createNativeModule answers the rest with stubs. Animations do not run frame by frame: they jump
 * to their end in a timer, and a map shared by start and stop decides which of the two reports the
 * end.
 */
import { createNativeModule } from './createNativeModule'
import { INSETS, WINDOW } from './ViewTree'

/**
 * The density matches the scale: 3 × 160 = 480.
 */
const SCREEN = { ...WINDOW, scale: 3, fontScale: 1, densityDpi: 480 }

const CONSTANTS: Record<string, object> = {
  AppState: { initialAppState: 'active' },
  DeviceInfo: {
    Dimensions: { window: SCREEN, screen: SCREEN },
    isEdgeToEdge: true,
  },
  I18nManager: { isRTL: false },
  PlatformConstants: {
    Version: 35,
    Release: '15',
    Model: 'Pixel',
    Brand: 'google',
    uiMode: 'normal',
    reactNativeVersion: { major: 0, minor: 88, patch: 2 },
  },
  RNCSafeAreaContext: {
    initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } },
  },
  SourceCode: { scriptURL: 'file:///index.android.bundle' },
  StatusBarManager: { HEIGHT: INSETS.top },
}

const ONLINE_STATE = { type: 'wifi', isConnected: true, isInternetReachable: true, details: null }

type AnimationEnd = (result: { finished: boolean; value?: number }) => void

/**
 * Creates the native modules of React Native and its libraries. Implements only functions whose results the
 * app needs.
 */
export function createNativeModules(customModules: Record<string, object>) {
  const animations = new Map<number, AnimationEnd>()
  const implementations: Record<string, object> = {
    AccessibilityInfo: {
      isReduceMotionEnabled: (callback: (is: boolean) => void) => callback(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    IntentAndroid: { getInitialURL: async () => null },
    NativeAnimatedModule: {
      // React Native calls the other functions one by one if this one is missing.
      queueAndExecuteBatchedOperations: undefined,
      startAnimatingNode(
        id: number,
        _: number,
        { toValue }: { toValue: number },
        onEnd: AnimationEnd,
      ) {
        animations.set(id, onEnd)
        setTimeout(() => {
          // delete returns true only if the animation is still registered, so one that was stopped
          // in the meantime does not report a second end.
          if (animations.delete(id)) onEnd({ finished: true, value: toValue })
        })
      },
      stopAnimation(id: number) {
        const onEnd = animations.get(id)
        // Removed before the callback runs, so a callback that stops the same animation again
        // finds nothing.
        animations.delete(id)
        onEnd?.({ finished: false })
      },
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => 0 },
    RNCNetInfo: { getCurrentState: async () => ONLINE_STATE },
    RNGestureHandlerModule: { install: () => true },
    ...customModules,
  }
  const modules = new Map<string, object>()
  return (name: string) => {
    // Comes before the lookup, so a custom module whose name starts with Expo cannot be reached
    // either.
    if (name.startsWith('Expo')) return null
    // The spread keeps keys whose value is undefined. The proxy then finds the name and returns
    // undefined instead of a stub.
    const module =
      modules.get(name) ??
      createNativeModule({ getConstants: () => CONSTANTS[name] ?? {}, ...implementations[name] })
    modules.set(name, module)
    return module
  }
}
