import { answerAnything } from './answerAnything'
import { INSETS, WINDOW } from './Drawing'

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

const IS_ONLINE = { type: 'wifi', isConnected: true, isInternetReachable: true, details: null }

type AnimationEnd = (result: { finished: boolean; value?: number }) => void

/** React Native's own native modules and those of its libraries, as far as the app needs an answer. */
export function createNativeModules(own: Record<string, object>) {
  const animations = new Map<number, AnimationEnd>()
  const known: Record<string, object> = {
    AccessibilityInfo: {
      isReduceMotionEnabled: (answer: (is: boolean) => void) => answer(false),
    },
    Appearance: { getColorScheme: () => 'light' },
    IntentAndroid: { getInitialURL: async () => null },
    NativeAnimatedModule: {
      // Without it React Native calls the other functions one by one.
      queueAndExecuteBatchedOperations: undefined,
      startAnimatingNode(
        id: number,
        _: number,
        { toValue }: { toValue: number },
        end: AnimationEnd,
      ) {
        animations.set(id, end)
        setTimeout(() => {
          if (animations.delete(id)) end({ finished: true, value: toValue })
        })
      },
      stopAnimation(id: number) {
        const end = animations.get(id)
        animations.delete(id)
        end?.({ finished: false })
      },
    },
    NativeMicrotasksCxx: { queueMicrotask },
    NativePerformanceCxx: { now: () => performance.now(), timeOrigin: () => 0 },
    RNCNetInfo: { getCurrentState: async () => IS_ONLINE },
    RNGestureHandlerModule: { install: () => true },
    ...own,
  }
  const modules = new Map<string, object>()
  return (name: string) => {
    if (name.startsWith('Expo')) return null
    const module =
      modules.get(name) ??
      answerAnything({ getConstants: () => CONSTANTS[name] ?? {}, ...known[name] })
    modules.set(name, module)
    return module
  }
}
