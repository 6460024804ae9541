import { startErrorReporting } from '@/core/platform/errorReporting'
import { completeSignInPopup } from '@/core/platform/signIn/signInPage'
import { keepSplashScreenVisible } from '@/core/platform/splashScreen'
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

// These functions run once, before the first screen is rendered.
startErrorReporting()
completeSignInPopup()
keepSplashScreenVisible()
client.onServerTime = updateServerClock

/** Logs an error instead of throwing it, because the app also works without its fonts. */
const fontsPromise = loadFonts().catch((error) =>
  LoggerService({ funcName: 'loadFonts', text: error }),
)

/** Restores the saved session. If the user is signed in, also loads the rest of the app. */
async function restoreSession() {
  await persistor.restored
  if (getAccessToken(store.getState())) await loadSignedInApp()
}

/** Resolves when the app can show its first screen in the right font and language, and for the right user. */
export const appReady = Promise.all([fontsPromise, changeLocalLang(), restoreSession()])

meteorCore.connect(getUrlByVersion().meteorRequest)
