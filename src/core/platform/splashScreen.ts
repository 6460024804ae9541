import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen'

/** Call it while the app's first module loads; later the system has taken the picture away. */
export function keepSplashScreen() {
  preventAutoHideAsync()
}

export function hideSplashScreen(fadeMilliseconds = 0) {
  setOptions({ fade: fadeMilliseconds > 0, duration: fadeMilliseconds })
  hide()
}
