import { DeviceScale, trialUserId } from '@/core/constants'
import { navigate, navigationRef } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { waitForInitialLink } from '@/core/platform/links'
import { hideSplashScreen } from '@/core/platform/splashScreen'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import { preloadPictures } from './preloadPictures'
import { loadSignedInApp } from './useSignedInApp'

const SCREENS_OPENED_BY_LINKS: string[] = [
  AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS,
  AUTHENTICATE_ROUTE.UPDATE_PASSWORD,
  MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS,
]
/** In milliseconds. */
const SPLASH_FADE_DURATION = 220
/** In milliseconds. */
const IOS_SPLASH_DURATION = 4000

/**
 * Runs after the navigation has started. Hides the splash screen. If the account is not set up yet, also
 * opens the next step, such as verifying the e-mail address.
 */
export async function handleNavigationReady() {
  const { userInfo, syncTrialUser } = store.getState().user
  if (DeviceScale.isiOS()) {
    // On iOS, keeps the splash screen while the home screen loads, and then loads the home screen again.
    await new Promise((resolve) => setTimeout(resolve, IOS_SPLASH_DURATION))
    store.dispatch(onChangeTransaction(true))
  }
  hideSplashScreen(SPLASH_FADE_DURATION)
  loadSignedInApp().then(preloadPictures)

  // Stops here if the user has opened the app through a link in an e-mail, because the link has its own screen.
  await waitForInitialLink()
  if (SCREENS_OPENED_BY_LINKS.includes(navigationRef.getCurrentRoute()?.name ?? '')) return

  const [email] = userInfo?.emails ?? []
  if (userInfo?._id && userInfo._id !== trialUserId && !email?.verified) {
    navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email: email?.address ?? '' })
  } else if (syncTrialUser) {
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION)
  }
}
