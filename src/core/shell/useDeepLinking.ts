import { useEffect, useEffectEvent, useRef } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { trialUserId } from '@/core/constants/guest'
import { navigate, navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import type { RouteName } from '@/core/navigation/routeParams'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { type AppLink, listenLinks } from '@/core/platform/links'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { afterInteractions } from '@/core/utils/afterInteractions'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'

/** Each step on the way in has a stack of its own, with a few routes. */
const hasRoute = (name: RouteName) =>
  navigationRef.getRootState()?.routeNames.includes(name) ?? false

/** The account that is signed in; a guest has none. */
function getAccountId() {
  const userId = getUserInfo(store.getState())?._id
  return userId === trialUserId ? undefined : userId
}

// Each answers whether the shown stack has what the link needs.

/** Above the signed-in app it is a screen to come back from; signed out, there is nothing to come back to. */
function openNewPassword(meteorToken: string) {
  if (hasRoute(MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS)) {
    navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS, { meteorToken })
  } else {
    if (!hasRoute(AUTHENTICATE_ROUTE.UPDATE_PASSWORD)) return false
    navigateReplace(AUTHENTICATE_ROUTE.UPDATE_PASSWORD, { meteorToken })
  }
  return true
}

function openVerification(meteorToken: string) {
  if (!hasRoute(AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS)) return false
  navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS, { meteorToken })
  return true
}

/**
 * Follows the links of our mails. One that comes too early, while a person is still on the way in, waits
 * for a stack that can follow it; only the latest one does.
 */
export function useDeepLinking() {
  const { joinAccountProfilePartnerWithToken } = useAccountProfileAPI()
  const waiting = useRef<AppLink>(null)

  function join({ token, email }: AppLink) {
    const memberId = getAccountId()
    // Who has no profile yet needs none of their own to join one.
    if (!memberId || !hasRoute(MAIN_BOTTOM_TAB_ROUTE.ADD_PROFILE)) return false
    joinAccountProfilePartnerWithToken({ token, emailAddr: email, memberId })
    return true
  }

  function follow(link: AppLink) {
    if (link.path.includes('/reset-password')) return openNewPassword(link.token)
    if (link.path.includes('/verify-email')) return openVerification(link.token)
    return !link.path.includes('/invite-group') || join(link)
  }

  const followWaiting = useEffectEvent(() => {
    if (waiting.current && follow(waiting.current)) waiting.current = null
  })

  const receive = useEffectEvent((link: AppLink) => {
    waiting.current = link
    followWaiting()
    if (link.path.includes('/invite-group') && !getAccountId()) {
      const text1 = TranslateService.translate('toast.signInToJoin')
      showToast({ type: 'warning', text1, visibilityTime: 5000 })
    }
  })

  useEffect(() => {
    const stops = [
      listenLinks(receive),
      navigationRef.addListener('ready', followWaiting),
      // What brought the new stack may open a screen in it: the link's comes above that.
      navigationRef.addListener('state', () => afterInteractions(followWaiting)),
    ]
    return () => {
      for (const stop of stops) stop()
    }
  }, [])
}
