import vm from 'node:vm'
import { createExpoModules } from './createExpoModules'
import { createTimers } from './createTimers'
import { createWebSocketModule } from './network'
import { createNativeModules } from './reactNative'
import type { Storage } from './Storage'
import { ViewTree } from './ViewTree'

interface Exception {
  message: string
  stack: { methodName: string; lineNumber: number }[]
}

/** What Android does with the window when the keyboard opens. The keys are Android's constants. */
const KEYBOARD_MODES: Record<number, string> = { 16: 'resize', 32: 'pan' }

/** Runs the app in a context that has none of the globals of Node or a browser. */
export class App {
  /** The errors that the app has thrown so far. */
  readonly errors: string[] = []
  /** Whether the app has passed a press of the back button on to Android, which then closes the app. */
  hasExited = false
  keyboardMode = 'as in the manifest'
  readonly viewTree = new ViewTree((error) => this.addError(error))
  private readonly timers = createTimers((error) => this.addError(error))
  private readonly callableModules = new Map<
    string,
    () => Record<string, (...values: unknown[]) => void>
  >()
  private readonly sockets = createWebSocketModule((event, details) => this.emit(event, details))

  constructor(bundle: vm.Script, storage: Storage) {
    const modules = createNativeModules({
      DeviceEventManager: {
        invokeDefaultBackPressHandler: () => {
          this.hasExited = true
        },
      },
      ExceptionsManager: {
        reportException: (exception: Exception) => this.addException(exception),
      },
      KeyboardController: {
        setInputMode: (mode: number) => {
          this.keyboardMode = KEYBOARD_MODES[mode] ?? 'unknown'
        },
        setDefaultMode: () => {
          this.keyboardMode = 'as in the manifest'
        },
      },
      NativeDOMCxx: this.viewTree.uiManager,
      WebSocketModule: this.sockets,
    })
    const context = vm.createContext({
      ...this.timers.functions,
      // The phone's JavaScript engine has these as well.
      TextEncoder,
      atob,
      btoa,
      HermesInternal: {
        hasPromise: () => true,
        useEngineQueue: () => true,
        getRuntimeProperties: () => ({}),
      },
      expo: createExpoModules(storage),
      nativeFabricUIManager: this.viewTree.uiManager,
      __turboModuleProxy: modules,
      nativeModuleProxy: {},
      nativeLoggingHook() {},
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, get: () => never) =>
        this.callableModules.set(name, get),
      // Tells the animation library that there is no second engine.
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

  /** Sends an event of the device to the app. */
  emit(event: string, details?: object) {
    this.call('RCTDeviceEventEmitter', 'emit', event, details)
  }

  stop() {
    this.timers.stop()
    this.sockets.closeAll()
  }

  private call(module: string, method: string, ...values: unknown[]) {
    this.callableModules
      .get(module)?.()
      [method]?.(...values)
  }

  private addError(error: unknown) {
    this.errors.push(String((error as Error)?.stack ?? error))
  }

  private addException({ message, stack }: Exception) {
    this.addError(
      [message, ...stack.map((frame) => `${frame.methodName}:${frame.lineNumber}`)].join('\n  '),
    )
  }
}
