import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { useState } from 'react'
import { object } from 'yup'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { goBack, goBackTo, navigate } from '@/core/navigation/navigationRef'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useAppSelector } from '@/core/store/hooks'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

const initialValues = { name: '', email: '', password: '' }

const validationSchema = object({
  name: ValidationSchemas.name(),
  email: ValidationSchemas.email(),
  password: ValidationSchemas.passwordStrict(),
})

export function useSignUp() {
  const { t } = useTranslate()
  const { isUpgrade = false } = useRouteParams<'SIGN_UP'>()
  const navigation = useNavigation()
  const { signUpWithEmailPassword, loginWithoutAccount } = useAuthByDDP()
  const isGuestSigningUp = useAppSelector(({ user }) => user.isGuestSigningUp === true)
  const [error, setError] = useState<{ email: string } | null>(null)

  async function onSignUp({ name, email, password }: typeof initialValues) {
    const { success, isEmailExits } = await signUpWithEmailPassword({
      name: name.trim(),
      email: email.trim(),
      password: password.trim(),
    })
    if (isEmailExits) setError({ email: t('error.emailExisted') })
    if (success) navigate(AUTHENTICATE_ROUTE.EMAIL_VERIFY, { email })
  }

  // A guest who goes back returns to the home screen, which is not in this navigation stack.
  usePreventRemove(isGuestSigningUp, ({ data: { action } }) => {
    if (action.type === 'GO_BACK' || action.type === 'POP') loginWithoutAccount()
    else navigation.dispatch(action)
  })

  function goToLogin() {
    if (isUpgrade) goBack()
    // Keep this screen, so that going back twice returns the guest to the home screen.
    else if (isGuestSigningUp) navigate(AUTHENTICATE_ROUTE.SIGN_IN)
    else goBackTo(AUTHENTICATE_ROUTE.SIGN_IN)
  }

  return {
    initialValues,
    validationSchema,
    onSignUp,
    error,
    onResetError: () => setError(null),
    navigateToResetPassword: (email: string) => () =>
      navigate(AUTHENTICATE_ROUTE.PASSWORD_RECOVERY, { email }),
    goToLogin,
    /**
     * Whether a guest is upgrading to an account. The previous screen has offered other ways to
     * sign in.
     */
    isUpgrade,
  }
}
