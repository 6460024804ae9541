import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LayoutAnimator } from '@/components/LayoutAnimator/LayoutAnimator'
import { Text } from '@/components/Text/Text'
import { PASSWORD_MIN_LENGTH, PASSWORD_SYMBOL } from '@/components/validation/patterns'
import { COLORS } from '@/core/constants/colors'
import DeviceScale, { SPACING } from '@/core/constants/deviceScale'
import type { TranslationKey } from '@/core/translation/keys'
import { useTranslate } from '@/core/translation/useTranslate'

interface Requirement {
  label: TranslationKey
  /** The required number of characters. */
  field: number
  isMet: (password: string) => boolean
}

/** Phones show the requirements in these two columns, tablets in a single row. */
const COLUMNS: Requirement[][] = [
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
  /** The password that the user has typed. */
  values: string
  /** Whether to show the requirements. Set this if the password is invalid. */
  isShown?: boolean
  style?: StyleProp<ViewStyle>
}

/**
 * Shows the requirements for a new password, and marks those that it meets. The list disappears when it meets
 * all of them.
 */
export function ValidatePassword({ values, isShown = true, style }: ValidatePasswordProps) {
  const { t } = useTranslate()
  const hasUnmetRequirements = isShown && COLUMNS.flat().some(({ isMet }) => !isMet(values))

  return (
    <LayoutAnimator trigger={hasUnmetRequirements}>
      {hasUnmetRequirements && (
        <View style={[styles.row, style]}>
          {COLUMNS.map((requirements) => (
            <View key={requirements[0]?.label} style={styles.column}>
              {requirements.map(({ label, field, isMet }) => (
                <View
                  key={label}
                  accessible
                  accessibilityRole="checkbox"
                  aria-checked={isMet(values)}
                  aria-disabled
                  // The Tab key must skip the requirement and move from the password field to the button.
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
    </LayoutAnimator>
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
