import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen'

/**
 * Keeps the splash screen visible until `hideSplashScreen` is called. Call it at import time, before the system
 * hides the splash screen.
 */
export function keepSplashScreenVisible() {
  preventAutoHideAsync()
}

export function hideSplashScreen(fadeMilliseconds = 0) {
  setOptions({ fade: fadeMilliseconds > 0, duration: fadeMilliseconds })
  hide()
}
