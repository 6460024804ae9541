/*
 * Renders a right-aligned text link that leaves the action to its parent through `onPress`.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** A link for users who have forgotten their password. */
export function ForgotPasswordLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslate()

  // `hitSlop` extends the touch area by 10 on each side without moving the layout, because the
  // text alone is a small target.
  return (
    <Touchable accessibilityRole="link" hitSlop={10} onPress={onPress} style={styles.link}>
      <Text type="body3" color={COLORS.INFO60}>
        {t('authentication.signIn.forgotPassword')}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end', marginBottom: SPACING.SPACING_16 },
})
