import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { TermsPolicy } from '@/feature/TermsPrivacy/TermsPolicy'
import { SocialSignIn } from './SocialSignIn'

interface AlternativeSignInProps {
  /** The first words of the sentence about the terms and the privacy policy. */
  leadIn: TranslationKey
}

/**
 * Buttons for signing in without a password. They are below the sign-in form and the sign-up form.
 */
export function AlternativeSignIn({ leadIn }: AlternativeSignInProps) {
  const { t } = useTranslate()
  const { loginWithoutAccount } = useAuthByDDP()

  return (
    <View style={styles.block}>
      <TermsPolicy leadIn={leadIn} />
      <SocialSignIn />
      <Button
        type="secondary"
        label={t('authentication.common.continueWithoutAccount')}
        onPress={loginWithoutAccount}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: SPACING.SPACING_16, marginTop: SPACING.SPACING_16 },
})
