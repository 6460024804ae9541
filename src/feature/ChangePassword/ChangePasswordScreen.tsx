/*
 * Connects the password form to the logic in useChangePassword. The hook supplies the initial
 * values, the schema and the submit action, while react-hook-form keeps the input and validates on
 * each change. The route's isSetPassword selects the texts, and these in turn decide whether the
 * old password is asked for. One completeness flag governs both the button and the Enter key, so
 * neither gets ahead of the other.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useForm } from 'react-hook-form'
import { Button } from '@/components/Button/Button'
import { Form } from '@/components/Form/Form'
import { getEnterKeyProps } from '@/components/Form/getEnterKeyProps'
import { usePasswordField } from '@/components/Form/usePasswordField'
import { useSubmitHandler } from '@/components/Form/useSubmitHandler'
import { useTextField } from '@/components/Form/useTextField'
import { Greeting } from '@/components/Greeting/Greeting'
import { PasswordInput } from '@/components/PasswordInput/PasswordInput'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { ValidatePassword } from '@/components/ValidatePassword/ValidatePassword'
import { useTranslate } from '@/core/translation/useTranslate'
import { ForgotPasswordLink } from '@/feature/shared/signIn/ForgotPasswordLink'
import { getPasswordTexts } from './getPasswordTexts'
import { useChangePassword } from './useChangePassword'

/** Changes the account's password, or sets the first one if the account has none. */
export function ChangePasswordScreen() {
  const { t } = useTranslate()
  const screen = useChangePassword()
  const { control, handleSubmit, setFocus } = useForm({
    defaultValues: screen.initialValues,
    mode: 'onChange',
    resolver: yupResolver(screen.validationSchema),
  })
  const oldPassword = useTextField(control, 'oldPassword')
  const newPassword = usePasswordField(control, 'newPassword', ['reEnterPassword'])
  const reEnterPassword = usePasswordField(control, 'reEnterPassword')
  // Goes through handleSubmit, so the schema is checked once more and the action receives the
  // form's values only if they pass.
  const submit = useSubmitHandler(handleSubmit, screen.onChangeOrSetPassword)

  // The set of texts for a first password has no oldPassword entry. That hides both the old
  // password field and the link for a forgotten password.
  const texts = getPasswordTexts(screen.isSetPassword)
  // The old password counts only through its rejection by the server. After one, the form stays
  // locked until that field is edited, since sending the same input again would fail again.
  const isComplete =
    isFilledAndValid(newPassword) &&
    isFilledAndValid(reEnterPassword) &&
    !screen.isOldPassNotCorrect

  return (
    <SafeAreaViewProvider>
      <Form
        footer={
          <Button
            type={isComplete ? 'default' : 'disabled'}
            label={t(texts.submit)}
            onPress={submit}
          />
        }
      >
        <Greeting description={t(texts.instruction)} />
        {texts.oldPassword && (
          <PasswordInput
            {...oldPassword.input}
            {...getEnterKeyProps(isComplete && submit, () => setFocus('newPassword'))}
            onChangeText={(text) => {
              // This handler replaces the one from the spread above, so the form must be told
              // about the new text here.
              oldPassword.input.onChangeText(text)
              // Removes the error of the last attempt, which no longer applies to the edited text,
              // and unlocks the form.
              screen.onChangeOldPasswordInput()
            }}
            label={t(texts.oldPassword.label)}
            placeholder={t(texts.oldPassword.placeholder)}
            visibleButtonLabel={newPassword.input.visibleButtonLabel}
            autoComplete="current-password"
            textContentType="password"
            error={screen.isOldPassNotCorrect}
            errorMessage={t('authentication.change.oldPasswordNotCorrect')}
          />
        )}
        <PasswordInput
          {...newPassword.input}
          {...getEnterKeyProps(isComplete && submit, () => setFocus('reEnterPassword'))}
          label={t(texts.newPassword.label)}
          placeholder={t(texts.newPassword.placeholder)}
        />
        <ValidatePassword values={newPassword.value} isShown={newPassword.error !== ''} />
        <PasswordInput
          {...reEnterPassword.input}
          {...getEnterKeyProps(isComplete && submit)}
          label={t(texts.reEnterPassword.label)}
          placeholder={t(texts.reEnterPassword.placeholder)}
        />
        {texts.oldPassword && <ForgotPasswordLink onPress={screen.gotoResetPassword} />}
      </Form>
    </SafeAreaViewProvider>
  )
}

/**
 * Both parts are needed, because an untouched field is empty but has no error yet. An empty value
 * with no error gives false, "Secret34!" with no error gives true, and a text with an error gives
 * false.
 */
const isFilledAndValid = ({ value, error }: { value: string; error: string }) =>
  value !== '' && error === ''
