import { startErrorReporting } from '@/core/platform/errorReporting'
import { completeSignInPopup } from '@/core/platform/signIn/signInPage'
import { keepSplashScreen } from '@/core/platform/splashScreen'
import { client } from '@/core/server/client'
import { getUrlByVersion } from '@/core/server/connectionSettings'
import { meteorCore } from '@/core/server/meteorCore'
import { getAccessToken } from '@/core/store/selectors/user'
import { updateServerClock } from '@/core/store/serverClock'
import { persistor, store } from '@/core/store/store'
import { changeLocalLang } from '@/core/translation/language'
import { LoggerService } from '@/core/utils/logger'
import { loadFonts } from './loadFonts'
import { loadSignedInApp } from './useSignedInApp'

// Runs once while the app loads, before anything is rendered.
startErrorReporting()
completeSignInPopup()
keepSplashScreen()
client.onServerTime = updateServerClock

/** The app also starts if a font cannot be loaded. */
const fontsPromise = loadFonts().catch((error) =>
  LoggerService({ funcName: 'loadFonts', text: error }),
)

/**
 * Restores the saved session. For a signed-in user, also loads the rest of the app before the first screen.
 */
async function restoreSession() {
  await persistor.restored
  if (getAccessToken(store.getState())) await loadSignedInApp()
}

/**
 * Resolves when the fonts, the language and the session are loaded, so that the first screen does not change.
 */
export const appReady = Promise.all([fontsPromise, changeLocalLang(), restoreSession()])

meteorCore.connect(getUrlByVersion().meteorRequest)
