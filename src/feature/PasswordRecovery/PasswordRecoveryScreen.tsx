/*
 * Connects a form with one field to a button that sends the mail and then counts down. A press and
 * the Enter key both go through `CountDownButton`, so there is one path to `handleSubmit`, which
 * validates the address before it calls `recovery.onSendLink`. The field is locked from that
 * moment until the countdown stops.
 */
import { yupResolver } from '@hookform/resolvers/yup'
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { CountDownButton } from '@/components/CountDownButton/CountDownButton'
import { Form } from '@/components/Form/Form'
import { getEnterKeyProps } from '@/components/Form/getEnterKeyProps'
import { useTextField } from '@/components/Form/useTextField'
import { Greeting } from '@/components/Greeting/Greeting'
import { Input } from '@/components/Input/Input'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { useTranslate } from '@/core/translation/useTranslate'
import { SECONDS_BETWEEN_MAILS } from '@/data/auth/secondsBetweenMails'
import { usePasswordRecovery } from './usePasswordRecovery'

/** Sends a mail with a link to set a new password. */
export function PasswordRecoveryScreen() {
  const { t } = useTranslate()
  const recovery = usePasswordRecovery()
  // The `onChange` mode validates on each edit, which keeps `isValid` current for the button while
  // the user types.
  const { control, handleSubmit, formState } = useForm({
    defaultValues: recovery.initialValues,
    mode: 'onChange',
    resolver: yupResolver(recovery.validationSchema),
  })
  const email = useTextField(control, 'email')
  // Gates both ways of sending: the button's type and the handler for Enter. The separate check
  // for an empty string keeps a blank field incomplete, whatever the schema says about it.
  const isComplete = email.value !== '' && formState.isValid
  // Set when the user presses Enter. Starts the button's countdown, as a press would.
  const [isEntered, setIsEntered] = useState(false)

  const stopCountDown = () => {
    // Without this reset, the next Enter would set `true` over `true`. React would see no change,
    // and `autoRun` could not start the button a second time.
    setIsEntered(false)
    // Unlocks the field, so that the user can correct the address before sending again.
    recovery.onCountDownStop()
  }

  return (
    <SafeAreaViewProvider insetsBottom>
      <Form>
        <Greeting
          heading={t('authentication.recovery.passwordRecovery')}
          description={t('authentication.recovery.instruction')}
        />
        <Input
          {...email.input}
          {...getEnterKeyProps(isComplete && (() => setIsEntered(true)))}
          label={t('authentication.common.email')}
          placeholder={t('authentication.common.placeholderEmail')}
          keyboardType="email-address"
          autoComplete="email"
          textContentType="emailAddress"
          autoCorrect={false}
          disabled={recovery.isInputDisabled}
          isShowRightAction={!recovery.isInputDisabled}
          error={email.error !== ''}
          errorMessage={email.error}
        />
        <CountDownButton
          time={SECONDS_BETWEEN_MAILS}
          autoRun={isEntered}
          label={t('authentication.recovery.sendLink')}
          textAfterCountDownStop={t('authentication.recovery.resendIn')}
          type={isComplete ? 'default' : 'disabled'}
          onPressStart={handleSubmit(recovery.onSendLink)}
          onCountDownStop={stopCountDown}
          isShowResendTextNotice={recovery.isShowResendTextNotice}
        />
      </Form>
    </SafeAreaViewProvider>
  )
}
