import { startErrorReporting } from '@/core/platform/errorReporting'
import { handBackSignIn } from '@/core/platform/signIn/signInPage'
import { keepSplashScreen } from '@/core/platform/splashScreen'
import { client } from '@/core/server/client'
import { getUrlByVersion } from '@/core/server/connectionSettings'
import { meteorCore } from '@/core/server/meteorCore'
import { getAccessToken } from '@/core/store/selectors/user'
import { noteServerTime } from '@/core/store/serverClock'
import { persistor, store } from '@/core/store/store'
import { changeLocalLang } from '@/core/translation/language'
import { LoggerService } from '@/core/utils/logger'
import { loadFonts } from './loadFonts'
import { loadSignedInApp } from './useSignedInApp'

// What runs once, while the app loads and before anything is drawn.
startErrorReporting()
handBackSignIn()
keepSplashScreen()
client.onServerTime = noteServerTime

/** A font that cannot be loaded is no reason to keep a person out of the app. */
const fontsLoaded = loadFonts().catch((error) =>
  LoggerService({ funcName: 'loadFonts', text: error }),
)

/** Who is signed in goes straight to what is behind the sign-in. */
async function restoreSession() {
  await persistor.restored
  if (getAccessToken(store.getState())) await loadSignedInApp()
}

/** Settled when a screen can be drawn as it is to stay: with its letters, its language, its session. */
export const prepared = Promise.all([fontsLoaded, changeLocalLang(), restoreSession()])

meteorCore.connect(getUrlByVersion().meteorRequest)
