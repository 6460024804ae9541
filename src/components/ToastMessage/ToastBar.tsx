/*
 * Draws a toast as a row with an icon, the message and a close button. `kind` selects the icon and
 * the colours from `KINDS`. The bar keeps no visibility state: it receives `isVisible` as a prop,
 * and its button asks the toast library to hide the toast.
 */
import { StyleSheet, View } from 'react-native'
import Toast from 'react-native-toast-message'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { Touchable } from '@/components/Touchable/Touchable'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SCALEWIDTH, SPACING } from '@/core/constants/deviceScale'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * `as const` keeps each glyph name as a literal type instead of widening it to `string`.
 */
const KINDS = {
  success: { glyph: 'success', color: COLORS.SUCCESS50, closeColor: COLORS.NEUTRAL40 },
  error: { glyph: 'error', color: COLORS.DANGER50, closeColor: COLORS.NEUTRAL40 },
  info: { glyph: 'warning', color: COLORS.DANGER50, closeColor: COLORS.NEUTRAL40 },
  warning: { glyph: 'warning', color: COLORS.WARNING50, closeColor: COLORS.NEUTRAL0 },
} as const

type ToastKind = keyof typeof KINDS

interface ToastBarProps {
  kind: ToastKind
  text1?: string
  /**
   * While this is false, the bar stays rendered, but it is hidden from screen readers and its
   * close button is disabled.
   */
  isVisible: boolean
}

export function ToastBar({ kind, text1, isVisible }: ToastBarProps) {
  const { t } = useTranslate()
  const { glyph, color, closeColor } = KINDS[kind]

  // The message needs `light`: the default text colour is `NEUTRAL100`, which is also the
  // background of the bar.
  return (
    <View accessibilityLiveRegion="polite" aria-hidden={!isVisible} style={styles.bar}>
      <Icon name={glyph} size={SCALEWIDTH(6)} color={color} />
      <Text type="body1" light style={styles.message}>
        {text1}
      </Text>
      <Touchable
        accessibilityLabel={t('control.close')}
        activeOpacity={1}
        hitSlop={SPACING.SPACING_12}
        disabled={!isVisible}
        onPress={() => Toast.hide()}
      >
        <Icon name="close" size={SCALEWIDTH(6)} color={closeColor} />
      </Touchable>
    </View>
  )
}

/**
 * `message` takes the width that the two icons, the gaps and the padding leave.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SPACING.SPACING_12,
    width: SCALEWIDTH(DeviceScale.isTablet() ? 120 : 90),
    paddingVertical: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
    borderRadius: SPACING.SPACING_10,
    backgroundColor: COLORS.NEUTRAL100,
  },
  // Makes long web addresses wrap. Otherwise, they would push the close button out of the bar.
  message: { flex: 1, minWidth: 0 },
})
