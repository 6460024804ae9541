import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface SwitchFormLinkProps {
  question: TranslationKey
  answer: TranslationKey
  onPress: () => void
}

/**
 * A link that leads from the sign-in form to the sign-up form, or from the sign-up form to the
 * sign-in form.
 */
export function SwitchFormLink({ question, answer, onPress }: SwitchFormLinkProps) {
  const { t } = useTranslate()

  return (
    <Touchable accessibilityRole="link" onPress={onPress} style={styles.line}>
      <Text type="body3" centered color={COLORS.NEUTRAL60}>
        {t(question)}
        <Text type="body3" bold color={COLORS.INFO60}>
          {t(answer)}
        </Text>
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center', padding: SPACING.SPACING_8 },
})
