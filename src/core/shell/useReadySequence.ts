import { useEffect } from 'react'
import DeviceScale from '@/core/constants/deviceScale'
import { navigate, navigationRef } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { hideSplashScreen } from '@/core/platform/splashScreen'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getSyncTrialUser, getUserInfo } from '@/core/store/selectors/user'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { changeLocalLang } from '@/core/translation/language'
import { useNotifications } from '@/data/notification/useNotifications'

const LINKED_SCREENS: string[] = [
  AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS,
  AUTHENTICATE_ROUTE.UPDATE_PASSWORD,
  MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS,
]
const SPLASH_FADE = 220
const SPLASH_TIME_IOS = 4000

/**
 * What happens once the first screens can be drawn: the splash screen goes, the language is
 * applied, and an account that still has something to settle is led there.
 */
export function useReadySequence() {
  const dispatch = useAppDispatch()
  const userInfo = useAppSelector(getUserInfo)
  const syncTrialUser = useAppSelector(getSyncTrialUser)
  const { role } = useRole()
  const { askForNotifications } = useNotifications()

  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once a start
  useEffect(() => {
    askForNotifications()
  }, [])

  return async () => {
    if (DeviceScale.isiOS()) {
      // The picture covers the home screen's first load, which is asked for again beneath it.
      await new Promise((resolve) => setTimeout(resolve, SPLASH_TIME_IOS))
      dispatch(onChangeTransaction(true))
    }
    hideSplashScreen(SPLASH_FADE)
    await changeLocalLang()

    // A mail's link may have led somewhere already: its screen stays on top.
    if (LINKED_SCREENS.includes(navigationRef.getCurrentRoute()?.name ?? '')) return

    const [email] = userInfo?.emails ?? []
    if (userInfo?._id && !role().isTrial && !email?.verified) {
      navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email: email?.address ?? '' })
    } else if (syncTrialUser) {
      navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION)
    }
  }
}
