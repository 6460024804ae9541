import { useEffect, useEffectEvent } from 'react'
import { navigate, navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { type AppLink, listenLinks } from '@/core/platform/links'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'

/** The main stack has the new-password screen under a name of its own. */
function newPasswordRoute() {
  const shown = navigationRef.getRootState()?.routeNames ?? []
  return shown.includes(MAIN_BOTTOM_TAB_ROUTE.MAIN_BOTTOM_TAB)
    ? MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS
    : AUTHENTICATE_ROUTE.UPDATE_PASSWORD
}

/** "/invite-group/token=abc&email=an@example.vn": both are taken as they are written. */
function readInvitation(path: string) {
  const lastPart = path.slice(path.lastIndexOf('/') + 1)
  const read = (name: string) => lastPart.split(`${name}=`)[1]?.split('&')[0]
  return { token: read('token'), emailAddr: read('email') }
}

/** Follows the links of our mails. */
export function useDeepLinking() {
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const { joinAccountProfilePartnerWithToken } = useAccountProfileAPI()

  const follow = useEffectEvent(({ path, token }: AppLink) => {
    if (!navigationRef.getCurrentRoute()) return
    if (path.includes('/reset-password')) {
      navigateReplace(newPasswordRoute(), { meteorToken: token })
    } else if (path.includes('/verify-email')) {
      navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS, { meteorToken: token })
    } else if (path.includes('/invite-group')) {
      joinAccountProfilePartnerWithToken({ ...readInvitation(path), memberId: userId })
    }
  })

  useEffect(() => listenLinks((link) => follow(link)), [])
}
