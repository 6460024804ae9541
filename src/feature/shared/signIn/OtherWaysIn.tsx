import { StyleSheet, View } from 'react-native'
import { Button } from '@/components/Button/Button'
import { SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'
import { useAuthByDDP } from '@/data/auth/useAuthByDDP'
import { TermsPolicy } from '@/feature/TermsPrivacy/TermsPolicy'
import { SocialSignIn } from './SocialSignIn'

interface OtherWaysInProps {
  /** Begins the line that says what the person agrees to. */
  leadIn: TranslationKey
}

/** What stands below the form, whichever of the two it is: the ways in without a password. */
export function OtherWaysIn({ leadIn }: OtherWaysInProps) {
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
