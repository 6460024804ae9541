/*
 * Shows the progress of an email verification as running, done or failed. The hook owns the status
 * and the actions, and this component maps them to messages and buttons. After a success, a guest
 * who is now logged in is led to synchronization, and anyone else to the sign-in screen.
 */
import { Button } from '@/components/Button/Button'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { StatusMessage } from '@/components/StatusMessage/StatusMessage'
import { useTranslate } from '@/core/translation/useTranslate'
import { useEmailVerifyStatus } from './useEmailVerifyStatus'

/** Verifies the user's email address. Opened by the link in the verification mail. */
export function EmailVerifyStatusScreen() {
  const { t } = useTranslate()
  // The hook starts the verification itself, on mount and again for a new token. When its
  // remaining time reaches 0 it opens synchronization without a press, so the button is just the
  // quicker way there.
  const screen = useEmailVerifyStatus()

  return (
    <SafeAreaViewProvider>
      {screen.verifyEmailStatus === 'VERIFYING' && (
        <StatusMessage status="running" title={t('authentication.verifyStatus.waiting')} />
      )}
      {screen.verifyEmailStatus === 'VERIFY_SUCCESS' && (
        <StatusMessage status="done" title={t('authentication.verifyStatus.success')}>
          {screen.isGuestsAccount ? (
            <Button
              label={t('authentication.verifyStatus.goToSync', {
                remainTime: screen.remainTimeGoToSync,
              })}
              onPress={screen.goToSync}
            />
          ) : (
            <Button label={t('authentication.verifyStatus.goToLogin')} onPress={screen.goToLogin} />
          )}
        </StatusMessage>
      )}
      {screen.verifyEmailStatus === 'VERIFY_FAILED' && (
        <StatusMessage status="failed" title={t('authentication.verifyStatus.failed')}>
          <Button label={t('tryAgain')} onPress={screen.handleVerifyEmail} />
          <Button secondary label={t('button.cancel')} onPress={screen.cancel} />
        </StatusMessage>
      )}
    </SafeAreaViewProvider>
  )
}
