/*
 * Collects a name, an email address and a password and hands them to the hook that requests the
 * account. Each field is bound to one react-hook-form instance, whose schema and initial values
 * come from useSignUp, and the enter key moves from name to email to password. Two kinds of error
 * meet on the email field: the schema's own message, and the one that useSignUp sets when the
 * address is already registered. Focusing a field clears the latter, so it lasts only until the
 * user returns to the form.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Button } from '@/components/Button/Button'
import { Form } from '@/components/Form/Form'
import { getEnterKeyProps } from '@/components/Form/getEnterKeyProps'
import { usePasswordField } from '@/components/Form/usePasswordField'
import { useSubmitHandler } from '@/components/Form/useSubmitHandler'
import { useTextField } from '@/components/Form/useTextField'
import { Greeting } from '@/components/Greeting/Greeting'
import { Input } from '@/components/Input/Input'
import { PasswordInput } from '@/components/PasswordInput/PasswordInput'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { ValidatePassword } from '@/components/ValidatePassword/ValidatePassword'
import { DeviceScale, SPACING } from '@/core/constants'
import { useAppSelector } from '@/core/store/hooks'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { useTranslate } from '@/core/translation/useTranslate'
import { ExistingAccountError } from '@/feature/SignUp/widget/ExistingAccountError'
import { AlternativeSignIn } from '@/feature/shared/signIn/AlternativeSignIn'
import { SwitchFormLink } from '@/feature/shared/signIn/SwitchFormLink'
import { useSignUp } from './useSignUp'

/**
 * Limits what the name field accepts while typing. The limit applies before onSignUp trims the
 * name, so surrounding spaces count towards the 100 characters.
 */
const MAX_NAME_LENGTH = 100

/** Creates an account with an email address and a password. */
export function SignUpScreen() {
  const { t } = useTranslate()
  // Zero on devices without a bottom inset. The form then falls back to SPACING_8, because the
  // larger of the two values is used, not their sum.
  const { bottom } = useSafeAreaInsets()
  const signUp = useSignUp()
  // Validating on every change keeps the field errors current while the user types. The password
  // rules and the email error below depend on that.
  const { control, handleSubmit, setFocus, formState } = useForm({
    defaultValues: signUp.initialValues,
    mode: 'onChange',
    resolver: yupResolver(signUp.validationSchema),
  })
  const name = useTextField(control, 'name')
  const email = useTextField(control, 'email')
  const password = usePasswordField(control, 'password')
  // The schema check in handleSubmit comes first, so onSignUp runs only with values that the
  // schema accepts.
  const submit = useSubmitHandler(handleSubmit, signUp.onSignUp)
  const isOverlayShown = useAppSelector(getLoadingRoot)

  // Checks only that something was entered, not that it is valid. The name is left out on purpose
  // of the check: with an email and a password but no name, the button is enabled, and pressing it
  // reveals the name error.
  const isComplete = email.value !== '' && password.value !== ''
  // isSubmitted becomes true after the first attempt, even if validation rejected it. Until then
  // an empty name is not marked as an error.
  const isNameMissing = formState.isSubmitted && name.error !== ''
  // An untouched or cleared field is not marked. A schema error takes precedence over
  // signUp.error, so the link to reset the password appears only for a well-formed address.
  const isEmailWrong = email.value !== '' && email.error !== ''
  // Hidden only for an upgrading guest on a phone. A tablet shows the other ways to sign in even
  // during an upgrade.
  const hasOtherSignIns = DeviceScale.isTablet() || !signUp.isUpgrade

  return (
    <SafeAreaViewProvider>
      <Form style={{ paddingBottom: Math.max(bottom, SPACING.SPACING_8) }}>
        <Greeting
          heading={t('authentication.signUp.gettingStarted')}
          description={t('authentication.signUp.createAnAccount')}
        />
        <Input
          {...name.input}
          {...getEnterKeyProps(isComplete && submit, () => setFocus('email'))}
          label={t('authentication.common.name')}
          placeholder={t('authentication.common.placeholderName')}
          maxLength={MAX_NAME_LENGTH}
          autoCapitalize="words"
          autoComplete="name"
          textContentType="name"
          error={isNameMissing}
          errorMessage={name.error}
          onFocus={signUp.onResetError}
        />
        <Input
          {...email.input}
          {...getEnterKeyProps(isComplete && submit, () => setFocus('password'))}
          label={t('authentication.common.email')}
          placeholder={t('authentication.common.placeholderEmail')}
          keyboardType="email-address"
          autoComplete="email"
          textContentType="username"
          autoCorrect={false}
          error={isEmailWrong || signUp.error !== null}
          errorMessage={
            signUp.error && !isEmailWrong ? (
              <ExistingAccountError
                message={signUp.error.email}
                onForgotPassword={signUp.navigateToResetPassword(email.value)}
              />
            ) : (
              email.error
            )
          }
          onFocus={signUp.onResetError}
        />
        <PasswordInput
          {...password.input}
          {...getEnterKeyProps(isComplete && submit)}
          label={t('authentication.common.password')}
          placeholder={t('authentication.common.placeholderPassword')}
          onFocus={signUp.onResetError}
        />
        <ValidatePassword values={password.value} isShown={password.error !== ''} />
        <Button
          type={isComplete ? 'default' : 'disabled'}
          label={t('authentication.common.signUp')}
          // The loading overlay closes after a while. The button then shows that the request is
          // pending.
          loading={formState.isSubmitting && !isOverlayShown}
          onPress={submit}
          style={styles.submit}
        />
        {hasOtherSignIns && (
          <>
            <AlternativeSignIn leadIn="authentication.signUp.bySignUpWay" />
            <SwitchFormLink
              question="authentication.signUp.alreadyHaveAccount"
              answer="authentication.common.signIn"
              onPress={signUp.goToLogin}
            />
          </>
        )}
      </Form>
    </SafeAreaViewProvider>
  )
}

const styles = StyleSheet.create({
  submit: { marginTop: SPACING.SPACING_8 },
})
