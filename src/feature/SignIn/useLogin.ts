/*
 * Supplies the sign-in form with its start values, its submit action and its links to other
 * screens. The login result is reduced to one error flag, which the screen itself can reset.
 */
import { useEffect, useState } from 'react'
import { navigate } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { setSyncTrailUser } from '@/core/store/slices/user'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

/**
 * Defined outside the hook, so each render passes the same object; its type also describes the
 * submitted values.
 */
const initialValues = { email: '', password: '' }

export function useLogin() {
  const dispatch = useAppDispatch()
  const { loginWithEmailPassword } = useAuthByDDP()
  const [isError, setIsError] = useState(false)

  // If a guest returns here without signing in, discard the pending transfer of the guest's
  // records.
  useEffect(() => {
    dispatch(setSyncTrailUser(null))
  }, [dispatch])

  async function onLogin({ email, password }: typeof initialValues) {
    const { error } = await loginWithEmailPassword({
      email: email.trim(),
      password: password.trim(),
    })
    // A successful login also sets the flag, to false. If the request rejects, this line is
    // skipped and the rejection reaches the caller.
    setIsError(error)
  }

  return {
    initialValues,
    onLogin,
    isError,
    setIsError,
    goToResetPassword: () => navigate(AUTHENTICATE_ROUTE.PASSWORD_RECOVERY),
    onSignUp: () => navigate(AUTHENTICATE_ROUTE.SIGN_UP),
  }
}
