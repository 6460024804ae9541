import { DeviceScale, trialUserId } from '@/core/constants'
import { navigate, navigationRef } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { openingLinkReported } from '@/core/platform/links'
import { hideSplashScreen } from '@/core/platform/splashScreen'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { store } from '@/core/store/store'
import { preloadPictures } from './preloadPictures'
import { loadSignedInApp } from './useSignedInApp'

const LINKED_SCREENS: string[] = [
  AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS,
  AUTHENTICATE_ROUTE.UPDATE_PASSWORD,
  MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS,
]
const SPLASH_FADE = 220
const SPLASH_TIME_IOS = 4000

/**
 * What happens once the first screens are drawn: the splash screen goes, and an account that still
 * has something to settle is led there.
 */
export async function runReadySequence() {
  const { userInfo, syncTrialUser } = store.getState().user
  if (DeviceScale.isiOS()) {
    // The picture covers the home screen's first load, which is asked for again beneath it.
    await new Promise((resolve) => setTimeout(resolve, SPLASH_TIME_IOS))
    store.dispatch(onChangeTransaction(true))
  }
  hideSplashScreen(SPLASH_FADE)
  loadSignedInApp().then(preloadPictures)

  // A mail's link leads somewhere by itself: its screen stays on top.
  await openingLinkReported()
  if (LINKED_SCREENS.includes(navigationRef.getCurrentRoute()?.name ?? '')) return

  const [email] = userInfo?.emails ?? []
  if (userInfo?._id && userInfo._id !== trialUserId && !email?.verified) {
    navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email: email?.address ?? '' })
  } else if (syncTrialUser) {
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION)
  }
}
