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
  // If the account was created on another device, the guest has to sign in to it first.
  const isGuestsAccount = isGuest && isLoggedIn
  // Do not continue automatically if the user has already opened another screen.
  const isFocused = useIsFocused()
  const { timeoutStop: remainTimeGoToSync } = useTimeout({
    isValue: isFocused && isGuestsAccount && verifyEmailStatus === 'VERIFY_SUCCESS',
  })

  function showStatus(status: VerifyEmailStatus) {
    animateNextLayout()
    setVerifyEmailStatus(status)
  }

  async function handleVerifyEmail() {
    showStatus('VERIFYING')
    const verification = await verifyEmail(meteorToken)
    setIsLoggedIn(verification.isLoggedIn)
    showStatus(verification.verifyStatus === 'SUCCESS' ? 'VERIFY_SUCCESS' : 'VERIFY_FAILED')
  }

  const verify = useEffectEvent(handleVerifyEmail)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a newer link must be verified as well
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
    /** Opens the sign-in screen. If another account is signed in, signs it out first. */
    goToLogin: () => (isMainStackShown() ? onSignOut() : reset(AUTHENTICATE_ROUTE.SIGN_IN)),
    /** Closes the screen. A signed-in user stays signed in. */
    cancel: () => (isMainStackShown() ? goBack() : reset(AUTHENTICATE_ROUTE.SIGN_IN)),
  }
}
