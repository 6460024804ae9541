import { type RouteProp, useRoute } from '@react-navigation/native'
import { showToast } from '@/components/ToastMessage/showToast'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'

type EmailVerifyRoute = RouteProp<{ EMAIL_VERIFY?: { email?: string } }>

export function useEmailVerify() {
  const { t } = useTranslate()
  const email = useRoute<EmailVerifyRoute>().params?.email ?? ''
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
