import { useEffect, useEffectEvent } from 'react'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { navigate, navigateReplace, navigationRef } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { type AppLink, listenLinks } from '@/core/platform/links'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { useAccountProfileAPI } from '@/data/accountProfile/useAccountProfileAPI'

/** Above the signed-in app it is a screen to come back from; signed out, there is nothing to come back to. */
function openNewPassword(meteorToken: string) {
  if (isMainStackShown()) navigate(MAIN_BOTTOM_TAB_ROUTE.MAIN_UPDATE_PASS, { meteorToken })
  else navigateReplace(AUTHENTICATE_ROUTE.UPDATE_PASSWORD, { meteorToken })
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
    if (path.includes('/reset-password')) {
      openNewPassword(token)
    } else if (path.includes('/verify-email')) {
      navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY_STATUS, { meteorToken: token })
    } else if (path.includes('/invite-group')) {
      joinAccountProfilePartnerWithToken({ ...readInvitation(path), memberId: userId })
    }
  })

  useEffect(
    () =>
      listenLinks((link) => {
        if (navigationRef.isReady()) follow(link)
        else navigationRef.addListener('ready', () => follow(link))
      }),
    [],
  )
}
