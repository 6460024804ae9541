import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { showToast } from '@/components/ToastMessage/showToast'
import { navigateReplace, reset } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import type { LiveDocument } from '@/core/server/ddp/LiveDocuments'
import { useLiveCollection } from '@/core/server/useLiveCollection'
import { useRole } from '@/core/session/useRole'
import { useTranslate } from '@/core/translation/useTranslate'
import type { UserInfo } from '@/core/types/user'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { getCurrentScreenKey } from '@/data/shared/useCommonFunction'

type LiveUser = LiveDocument & Pick<UserInfo, 'emails'>

export function useEmailVerify() {
  const { t } = useTranslate()
  const { email = '' } = useRouteParams<'EMAIL_VERIFY'>()
  const { resendVerificationEmail, enterVerifiedAccount } = useAuthByDDP()
  const isGuest = useRole().role().isTrial
  // The server pushes the new account's record, even while a guest is using the app.
  const isVerified = useLiveCollection<LiveUser>('users').some(({ emails }) =>
    emails?.some(({ address, verified }) => address === email && verified),
  )
  // If the user opens the link on this device, `EmailVerifyStatusScreen` covers this screen. Only
  // the visible screen continues.
  const isFocused = useIsFocused()

  const continueVerified = useEffectEvent(async () => {
    showToast({ type: 'success', text1: t('toast.verified') })
    if (isGuest) {
      navigateReplace(MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION)
      return
    }
    const screen = getCurrentScreenKey()
    const isSignedIn = await enterVerifiedAccount()
    // The automatic sign-in has failed, so let the user sign in.
    if (!isSignedIn && getCurrentScreenKey() === screen) reset(AUTHENTICATE_ROUTE.SIGN_IN)
  })
  useEffect(() => {
    if (isVerified && isFocused) continueVerified()
  }, [isVerified, isFocused])

  function handleSendingVerifyEmail() {
    showToast({
      type: 'success',
      text1: t('toast.emailVerifyLinkHasSent', { email }),
      visibilityTime: 3000,
    })
    resendVerificationEmail(email)
  }

  return { email, handleSendingVerifyEmail }
}
