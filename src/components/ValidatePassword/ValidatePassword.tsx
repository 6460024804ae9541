import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LayoutMotion } from '@/components/LayoutMotion/LayoutMotion'
import { Text } from '@/components/Text/Text'
import { PASSWORD_MIN_LENGTH, PASSWORD_SYMBOL } from '@/components/validation/patterns'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface Point {
  label: TranslationKey
  /** How many the password needs. */
  field: number
  isMet: (password: string) => boolean
}

/** Two columns on a phone, which a tablet puts side by side in one row. */
const COLUMNS: Point[][] = [
  [
    {
      label: 'validate.length',
      field: PASSWORD_MIN_LENGTH,
      isMet: ({ length }) => length >= PASSWORD_MIN_LENGTH,
    },
    { label: 'validate.uppercase', field: 1, isMet: (password) => /[A-Z]/.test(password) },
  ],
  [
    { label: 'validate.number', field: 1, isMet: (password) => /[0-9]/.test(password) },
    { label: 'validate.symbol', field: 1, isMet: (password) => PASSWORD_SYMBOL.test(password) },
  ],
]

interface ValidatePasswordProps {
  /** The password as it is typed. */
  values: string
  /** Whether anything is wrong with it. */
  isShown?: boolean
  style?: StyleProp<ViewStyle>
}

/** What a new password still lacks. It is gone as soon as nothing does. */
export function ValidatePassword({ values, isShown = true, style }: ValidatePasswordProps) {
  const { t } = useTranslate()
  const isLacking = isShown && COLUMNS.flat().some(({ isMet }) => !isMet(values))

  return (
    <LayoutMotion of={isLacking}>
      {isLacking && (
        <View style={[styles.row, style]}>
          {COLUMNS.map((points) => (
            <View key={points[0]?.label} style={styles.column}>
              {points.map(({ label, field, isMet }) => (
                <View
                  key={label}
                  accessible
                  accessibilityRole="checkbox"
                  aria-checked={isMet(values)}
                  aria-disabled
                  // Only read: no stop on the way from the password to the button.
                  focusable={false}
                  style={styles.point}
                >
                  <View style={[styles.dot, isMet(values) && styles.met]} />
                  <Text type="caption" color={COLORS.NEUTRAL60} style={styles.label}>
                    {t(label, { field })}
                  </Text>
                </View>
              ))}
            </View>
          ))}
        </View>
      )}
    </LayoutMotion>
  )
}

const isTablet = DeviceScale.isTablet()
const DOT = SPACING.SPACING_8

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: isTablet ? 'wrap' : 'nowrap',
    justifyContent: 'space-between',
    gap: SPACING.SPACING_12,
    marginTop: SPACING.SPACING_4,
    marginBottom: SPACING.SPACING_16,
  },
  column: isTablet ? { display: 'contents' } : { flex: 1, gap: SPACING.SPACING_8 },
  point: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, backgroundColor: COLORS.DANGER50 },
  met: { backgroundColor: COLORS.SUCCESS50 },
  label: { flexShrink: 1 },
})
