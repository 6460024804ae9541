/*
 * Shows a translated message above a pressable retry text and passes presses to the caller,
 * without tracking any loading itself.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

interface InlineLoadFailureProps {
  /**
   * The message stays until the parent stops rendering it, so the parent must also handle the
   * state of the new attempt.
   */
  onRetry: () => void
  style?: StyleProp<ViewStyle>
}

/** A short error message with a retry button, for a section of a screen that could not be loaded. */
export function InlineLoadFailure({ onRetry, style }: InlineLoadFailureProps) {
  const { t } = useTranslate()

  // `style` comes last, so a caller can override the alignment and gap. `hitSlop` enlarges the
  // touch area without changing the layout.
  return (
    <View style={[styles.lines, style]}>
      <Text type="body3" centered color={COLORS.NEUTRAL60}>
        {t('toast.internal')}
      </Text>
      <Touchable hitSlop={SPACING.SPACING_10} onPress={onRetry}>
        <Text type="h6" color={COLORS.PRIMARY80}>
          {t('tryAgain')}
        </Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  lines: { alignItems: 'center', gap: SPACING.SPACING_8 },
})
