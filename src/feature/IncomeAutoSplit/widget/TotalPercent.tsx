/*
 * Draws one row with a label, the percentage it is given and an icon, and below it the warning.
 * The colour, the icon and the warning all follow from a single comparison, so they cannot
 * contradict each other. Nothing is added up here: the caller passes the finished sum.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'

/** Shows the total of all percentages, and a warning unless it is 100. */
export function TotalPercent({ percent }: { percent: number }) {
  const { t } = useTranslate()
  // The comparison is exact. Both 99 and 101 count as incomplete, and so would 99.99, so the
  // caller has to pass a sum without rounding errors.
  const isComplete = percent === 100
  const color = isComplete ? COLORS.SUCCESS60 : COLORS.DANGER50

  return (
    <View style={styles.box}>
      <View style={styles.line}>
        <Text type="body1" style={styles.title}>
          {t('incomeAutoSplit.total')}
        </Text>
        <Text type="h4" color={color}>
          {percent}%
        </Text>
        <Icon name={isComplete ? 'success' : 'warning'} size={SPACING.SPACING_20} color={color} />
      </View>
      {!isComplete && (
        <Text type="caption" danger accessibilityRole="alert" accessibilityLiveRegion="polite">
          {t('incomeAutoSplit.warning')}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    ...COLUMN.FORM_AND_MARGINS,
    // Reserves space for the warning, to avoid a layout shift.
    minHeight: normalize(58),
    paddingTop: SPACING.SPACING_12,
    paddingHorizontal: SPACING.SPACING_16,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  title: { flex: 1 },
})
