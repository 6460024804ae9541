import vm from 'node:vm'
import { Drawing } from './Drawing'
import { createExpo } from './expo'
import { createSockets } from './network'
import { createNativeModules } from './reactNative'
import type { Storage } from './Storage'
import { createTimers } from './timers'

interface Exception {
  message: string
  stack: { methodName: string; lineNumber: number }[]
}

/** What Android does with the window when the keyboard comes, by its own numbers. */
const KEYBOARD_MODES: Record<number, string> = { 16: 'resize', 32: 'pan' }

/** The app as it runs: in a context where nothing of Node's or of a browser's is there. */
export class App {
  /** The errors of the app so far. */
  readonly faults: string[] = []
  /** Whether a press of the back button was left to the phone, which then shows what was there before. */
  hasLeft = false
  keyboardMode = 'as in the manifest'
  readonly drawing = new Drawing((error) => this.note(error))
  private readonly timers = createTimers((error) => this.note(error))
  private readonly callable = new Map<
    string,
    () => Record<string, (...values: unknown[]) => void>
  >()
  private readonly sockets = createSockets((event, details) => this.emit(event, details))

  constructor(bundle: vm.Script, storage: Storage) {
    const modules = createNativeModules({
      DeviceEventManager: {
        invokeDefaultBackPressHandler: () => {
          this.hasLeft = true
        },
      },
      ExceptionsManager: { reportException: (exception: Exception) => this.noteCrash(exception) },
      KeyboardController: {
        setInputMode: (mode: number) => {
          this.keyboardMode = KEYBOARD_MODES[mode] ?? 'unknown'
        },
        setDefaultMode: () => {
          this.keyboardMode = 'as in the manifest'
        },
      },
      NativeDOMCxx: this.drawing.uiManager,
      WebSocketModule: this.sockets,
    })
    const context = vm.createContext({
      ...this.timers.functions,
      // These the phone's engine has as well.
      TextEncoder,
      atob,
      btoa,
      HermesInternal: {
        hasPromise: () => true,
        useEngineQueue: () => true,
        getRuntimeProperties: () => ({}),
      },
      expo: createExpo(storage),
      nativeFabricUIManager: this.drawing.uiManager,
      __turboModuleProxy: modules,
      nativeModuleProxy: {},
      nativeLoggingHook() {},
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, get: () => never) => this.callable.set(name, get),
      // By this the animations' library knows that there is no second engine.
      jest: {},
    })
    vm.runInContext('globalThis.global = globalThis', context)
    bundle.runInContext(context)
    this.call('AppRegistry', 'runApplication', 'main', {
      rootTag: 1,
      initialProps: {},
      fabric: true,
    })
  }

  /** Tells the app of something that happened to the phone. */
  emit(event: string, details?: object) {
    this.call('RCTDeviceEventEmitter', 'emit', event, details)
  }

  stop() {
    this.timers.stop()
    this.sockets.closeAll()
  }

  private call(module: string, method: string, ...values: unknown[]) {
    this.callable
      .get(module)?.()
      [method]?.(...values)
  }

  private note(error: unknown) {
    this.faults.push(String((error as Error)?.stack ?? error))
  }

  private noteCrash({ message, stack }: Exception) {
    this.note([message, ...stack.map((at) => `${at.methodName}:${at.lineNumber}`)].join('\n  '))
  }
}
