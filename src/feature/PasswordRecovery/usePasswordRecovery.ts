/*
 * Supplies the recovery form with its starting address and schema, and tracks what has happened
 * since the last send. `onSendLink` sets both flags, but the end of the countdown clears only the
 * lock on the input.
 */
import { useState } from 'react'
import { object } from 'yup'
import { showToast } from '@/components/ToastMessage/showToast'
import { ValidationSchemas } from '@/components/validation/ValidationSchemas'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

const validationSchema = object({ email: ValidationSchemas.email(false) })

export function usePasswordRecovery() {
  const { t } = useTranslate()
  // The fallback gives the form a string to start with when the route carries no address.
  const { email = '' } = useRouteParams<'PASSWORD_RECOVERY'>()
  const { sendResetPasswordToEmail } = useAuthByDDP()
  // Stays true after the first send for as long as the screen is mounted.
  const [isShowResendTextNotice, setIsShowResendTextNotice] = useState(false)
  const [isInputDisabled, setIsInputDisabled] = useState(false)

  /**
   * Shows the confirmation without waiting for the server, because the result would reveal whether
   * the address has an account.
   */
  function onSendLink({ email }: { email: string }) {
    setIsShowResendTextNotice(true)
    setIsInputDisabled(true)
    showToast({ type: 'success', text1: t('toast.resetPassLinkHasSent', { email }) })
    sendResetPasswordToEmail(email)
  }

  return {
    initialValues: { email },
    validationSchema,
    onSendLink,
    isShowResendTextNotice,
    isInputDisabled,
    onCountDownStop: () => setIsInputDisabled(false),
  }
}
