/*
 * Lays out the screen on which a user waits for email verification: a greeting, the address in a
 * read-only field and a countdown button for the mail. The hook supplies the address and the
 * sending handler. It also watches for the verification and navigates onwards, so nothing in this
 * layout reacts to the result.
 */
import { StyleSheet } from 'react-native'
import { CountDownButton } from '@/components/CountDownButton/CountDownButton'
import { Form } from '@/components/Form/Form'
import { Greeting } from '@/components/Greeting/Greeting'
import { Input } from '@/components/Input/Input'
import { SafeAreaViewProvider } from '@/components/SafeAreaViewProvider/SafeAreaViewProvider'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { SECONDS_BETWEEN_MAILS } from '@/data/auth/secondsBetweenMails'
import { useEmailVerify } from './useEmailVerify'

/** Sends a verification link when it opens, and waits until the user has followed the link. */
export function EmailVerifyScreen() {
  const { t } = useTranslate()
  // The same handler sends the first mail and the later ones: `autoRun` starts the button on
  // opening, and a press starts it again. The watch for the verified address lasts as long as this
  // component is mounted.
  const { email, handleSendingVerifyEmail } = useEmailVerify()

  return (
    <SafeAreaViewProvider insetsBottom>
      <Form>
        <Greeting
          heading={t('authentication.verify.verify')}
          description={t('authentication.verify.instruction')}
        />
        <Input label="Email" value={email} disabled textInputStyle={styles.address} />
        <CountDownButton
          autoRun
          time={SECONDS_BETWEEN_MAILS}
          label={t('authentication.verify.resendButton')}
          textAfterCountDownStop={t('authentication.verify.resendIn')}
          onPressStart={handleSendingVerifyEmail}
        />
        <Text type="caption" centered color={COLORS.NEUTRAL60}>
          {t('authentication.verify.resendText')}
        </Text>
      </Form>
    </SafeAreaViewProvider>
  )
}

const styles = StyleSheet.create({
  // Darker than other read-only fields, so that users notice a typing error in their address.
  address: { color: COLORS.NEUTRAL90 },
})
