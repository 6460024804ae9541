import { showToast } from '@/components/ToastMessage/showToast'
import { useRouteParams } from '@/core/navigation/useRouteParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

export function useEmailVerify() {
  const { t } = useTranslate()
  const { email } = useRouteParams<'EMAIL_VERIFY'>()
  const { resendVerificationEmail } = useAuthByDDP()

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
