/*
 * Shows a form with two password fields, which can be submitted once both are filled in and have
 * no error. `useUpdatePassword` supplies the initial values, the schema, the save and the way to
 * the login, while the form holds the values and checks them against the schema. The value and the
 * error of each field then decide whether the button and the Enter key submit.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useRoute } from '@react-navigation/native'
import { useForm } from 'react-hook-form'
import { AppHeader } from '@/components/AppHeader/AppHeader'
import { Button } from '@/components/Button/Button'
import { Form } from '@/components/Form/Form'
import { getEnterKeyProps } from '@/components/Form/getEnterKeyProps'
import { usePasswordField } from '@/components/Form/usePasswordField'
import { useSubmitHandler } from '@/components/Form/useSubmitHandler'
import { Greeting } from '@/components/Greeting/Greeting'
import { PasswordInput } from '@/components/PasswordInput/PasswordInput'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { ValidatePassword } from '@/components/ValidatePassword/ValidatePassword'
import { COLORS } from '@/core/constants'
import { AUTHENTICATE_ROUTE } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import { useUpdatePassword } from './useUpdatePassword'

/** Sets a new password. Opened by the link in the password recovery mail. */
export function UpdatePasswordScreen() {
  const { t } = useTranslate()
  const route = useRoute()
  const { initialValues, validationSchema, onUpdatePassword, goToLogin } = useUpdatePassword()
  // Validation runs at each change, because `isComplete` reads the errors while the user is still
  // typing.
  const { control, handleSubmit, setFocus } = useForm({
    defaultValues: initialValues,
    mode: 'onChange',
    resolver: yupResolver(validationSchema),
  })
  const newPassword = usePasswordField(control, 'newPassword', ['confirmPassword'])
  const confirmPassword = usePasswordField(control, 'confirmPassword')
  // The button and the Enter key share this handler, so both ways of submitting go through
  // `handleSubmit` and its validation.
  const submit = useSubmitHandler(handleSubmit, onUpdatePassword)

  // Signed-out users see no app header. Without this one, they could not leave an expired link.
  const isSignedOut = route.name === AUTHENTICATE_ROUTE.UPDATE_PASSWORD
  // The value is tested as well as the error, because an untouched form has no errors yet: two
  // empty fields must not count as complete.
  const isComplete = [newPassword, confirmPassword].every(({ value, error }) => value && !error)

  // `getEnterKeyProps` gets `submit` only when the form is complete, and false before that. The
  // first field also passes a step to the confirmation, while the confirmation is the last field
  // and passes none. Signed-in users get neither the header nor the cancel button, since both
  // depend on `isSignedOut`.
  return (
    <SafeAreaViewProvider>
      {isSignedOut && <AppHeader route={route} backgroundColor={COLORS.TRANSPARENT} />}
      <Form
        footer={
          <>
            <Button
              type={isComplete ? 'default' : 'disabled'}
              label={t('authentication.update.updatePassword')}
              onPress={submit}
            />
            {isSignedOut && <Button secondary label={t('button.cancel')} onPress={goToLogin} />}
          </>
        }
      >
        <Greeting
          heading={t('authentication.update.updatePassword')}
          description={t('authentication.update.instruction')}
        />
        <PasswordInput
          {...newPassword.input}
          {...getEnterKeyProps(isComplete && submit, () => setFocus('confirmPassword'))}
          label={t('authentication.update.newPassword')}
          placeholder={t('authentication.update.placeholderNewPassword')}
        />
        <ValidatePassword values={newPassword.value} isShown={newPassword.error !== ''} />
        <PasswordInput
          {...confirmPassword.input}
          {...getEnterKeyProps(isComplete && submit)}
          label={t('authentication.update.reEnterPassword')}
          placeholder={t('authentication.update.placeholderReNewPassword')}
        />
      </Form>
    </SafeAreaViewProvider>
  )
}
