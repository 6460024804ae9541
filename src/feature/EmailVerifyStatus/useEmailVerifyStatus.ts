import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { isMainStackShown } from '@/core/navigation/isMainStackShown'
import { goBack, navigateReplace, reset } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE, MAIN_BOTTOM_TAB_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRole } from '@/core/session/useRole'
import { useSignOut } from '@/core/session/useSignOut'
import { useTimeout } from '@/core/utils/useTimeout'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

type VerifyEmailStatus = 'VERIFYING' | 'VERIFY_SUCCESS' | 'VERIFY_FAILED'

const goToSync = () => navigateReplace(MAIN_BOTTOM_TAB_ROUTE.MAIN_SYNCHRONIZATION)

export function useEmailVerifyStatus() {
  const { meteorToken } = useRouteParams<'EMAIL_VERIFY_STATUS'>()
  const { verifyEmail } = useAuthByDDP()
  const { onSignOut } = useSignOut()
  const isGuest = useRole().role().isTrial
  const [verifyEmailStatus, setVerifyEmailStatus] = useState<VerifyEmailStatus>('VERIFYING')
  const [isLoggedIn, setIsLoggedIn] = useState(false)
  // Of an account that was made elsewhere the device has no login yet: the guest signs in like anybody.
  const isGuestsAccount = isGuest && isLoggedIn
  // It goes on from here alone: the button may have been quicker, or a notification have led elsewhere.
  const isFocused = useIsFocused()
  const { timeoutStop: remainTimeGoToSync } = useTimeout({
    isValue: isFocused && isGuestsAccount && verifyEmailStatus === 'VERIFY_SUCCESS',
  })

  function show(status: VerifyEmailStatus) {
    animateNextLayout()
    setVerifyEmailStatus(status)
  }

  async function handleVerifyEmail() {
    show('VERIFYING')
    const verification = await verifyEmail(meteorToken)
    setIsLoggedIn(verification.isLoggedIn)
    show(verification.verifyStatus === 'SUCCESS' ? 'VERIFY_SUCCESS' : 'VERIFY_FAILED')
  }

  const verify = useEffectEvent(handleVerifyEmail)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer link may come while this is open
  useEffect(() => {
    verify()
  }, [meteorToken])

  useEffect(() => {
    if (remainTimeGoToSync === 0) goToSync()
  }, [remainTimeGoToSync])

  return {
    verifyEmailStatus,
    handleVerifyEmail,
    isGuestsAccount,
    remainTimeGoToSync,
    goToSync,
    /** Somebody else may be signed in here: the app has a sign-in screen once they are not. */
    goToLogin: () => (isMainStackShown() ? onSignOut() : reset(AUTHENTICATE_ROUTE.SIGN_IN)),
    /** Who is signed in stays so. */
    cancel: () => (isMainStackShown() ? goBack() : reset(AUTHENTICATE_ROUTE.SIGN_IN)),
  }
}
