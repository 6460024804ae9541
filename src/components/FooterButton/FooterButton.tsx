import { type StyleProp, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native'
import { Button, type ButtonProps } from '@/components/Button/Button'
import { Text } from '@/components/Text/Text'
import { presets } from '@/components/Text/textStyles'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import { COLUMN } from '@/core/constants/columns'
import { normalize, SPACING } from '@/core/constants/deviceScale'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import { FOOTER_BUTTON_HEIGHT } from './footerHeight'

interface FooterButtonProps {
  /** The left button is hidden if it has no label. */
  labelLeftButton?: string
  typeLeftButton?: ButtonProps['type']
  onPressLeft?: () => void
  labelRightButton?: string
  typeRightButton?: ButtonProps['type']
  onPressRight?: () => void
  /** The label of a text button below the others. In a low, wide window, this button is on their left. */
  labelBottomButton?: string
  onPressBottom?: () => void
  /**
   * Reserves space for the bottom button if only a later step shows it. Otherwise, the other buttons would
   * move.
   */
  reservesBottomButton?: boolean
  errorText?: string
  /** Whether the right button shows a spinner and ignores presses. */
  loading?: boolean
  style?: StyleProp<ViewStyle>
}

/** The buttons at the bottom of a form with several steps, such as "Back", "Next" and "Skip". */
export function FooterButton({
  labelLeftButton,
  typeLeftButton = 'secondary',
  onPressLeft,
  labelRightButton,
  typeRightButton = 'default',
  onPressRight,
  labelBottomButton,
  onPressBottom,
  reservesBottomButton = false,
  errorText,
  loading = false,
  style,
}: FooterButtonProps) {
  const isWide = useWindowDimensions().width >= MIN_ROW_WIDTH
  const isInRow = useIsWindowLow() && isWide
  const bottomButton = labelBottomButton ? (
    <Touchable
      accessibilityLabel={labelBottomButton}
      onPress={onPressBottom}
      style={[styles.bottom, isInRow && styles.inRow]}
    >
      <Text type="h4" centered color={COLORS.PRIMARY80}>
        {labelBottomButton}
      </Text>
    </Touchable>
  ) : (
    reservesBottomButton && !isInRow && <View style={styles.bottom} />
  )

  return (
    <View style={[styles.footer, style]}>
      {errorText ? (
        <Text
          type="body3"
          danger
          centered
          accessibilityRole="alert"
          accessibilityLiveRegion="polite"
          style={styles.error}
        >
          {errorText}
        </Text>
      ) : null}
      <View style={styles.row}>
        {isInRow && bottomButton}
        {labelLeftButton ? (
          <Button
            type={typeLeftButton}
            label={labelLeftButton}
            onPress={onPressLeft}
            style={[styles.button, styles.left]}
          />
        ) : null}
        {labelRightButton ? (
          <Button
            type={typeRightButton}
            label={labelRightButton}
            loading={loading}
            onPress={onPressRight}
            style={[styles.button, styles.right]}
          />
        ) : null}
      </View>
      {!isInRow && bottomButton}
    </View>
  )
}

const SIDE = SPACING.SPACING_16
/** The minimum width of the window for showing three buttons side by side. */
const MIN_ROW_WIDTH = normalize(560)

const styles = StyleSheet.create({
  footer: { backgroundColor: COLORS.NEUTRAL0 },
  error: { paddingVertical: SPACING.SPACING_4, paddingHorizontal: SIDE },
  row: {
    ...COLUMN.FORM_AND_MARGINS,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACING.SPACING_8,
    minHeight: FOOTER_BUTTON_HEIGHT,
    paddingHorizontal: SIDE,
  },
  button: {
    marginVertical: SPACING.SPACING_4,
    paddingVertical: SPACING.SPACING_10,
    paddingHorizontal: SPACING.SPACING_8,
  },
  left: { flex: 0.5 },
  right: { flex: 1.5 },
  bottom: {
    alignSelf: 'center',
    minHeight: presets.h4.lineHeight + 2 * SPACING.SPACING_8,
    paddingVertical: SPACING.SPACING_8,
  },
  inRow: { marginRight: SPACING.SPACING_8 },
})
