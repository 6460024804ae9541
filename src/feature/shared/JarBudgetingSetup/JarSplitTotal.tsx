import { StyleSheet, View } from 'react-native'
import { FOOTER_SHADOW } from '@/components/FooterButton/footerShadow'
import { Icon } from '@/components/Icon/Icon'
import { Text } from '@/components/Text/Text'
import { COLORS, COLUMN, DeviceScale, normalize, SPACING } from '@/core/constants'
import {
  type JarPart,
  type SplitTotalError,
  sumAddedAmounts,
  sumAddedPercents,
} from '@/core/money/jarSplit'
import { useTranslate } from '@/core/translation/useTranslate'
import { useIsWindowLow } from '@/core/utils/useIsWindowLow'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'

interface JarSplitTotalProps {
  parts: readonly JarPart[]
  totalError: SplitTotalError | null
  currencyCode: string
}

const ERRORS = {
  LOWER_THAN_INCOME: 'error.totalBudgetLowerThanIncome',
  MORE_THAN_INCOME: 'error.totalBudgetMoreThanIncome',
} as const

/** Shows the total of all jars, and an error if it differs from the income. */
export function JarSplitTotal({ parts, totalError, currencyCode }: JarSplitTotalProps) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const isLow = useIsWindowLow()
  const color = totalError ? COLORS.DANGER50 : COLORS.SUCCESS60
  // Show 100% if the total is correct, because the rounded percentages may not add up to 100.
  const percent = totalError ? sumAddedPercents(parts) : 100
  const amount = formatCurrencyIncludeUnitAndSymbol({
    value: sumAddedAmounts(parts),
    currencyCode,
    formatQuery: DeviceScale.isTablet() ? '0,0[.]00' : undefined,
  })

  return (
    <View style={styles.bar}>
      <View style={[styles.column, isLow && styles.lowColumn]}>
        <View style={styles.line}>
          <Text type="body3" color={COLORS.NEUTRAL60} style={styles.title}>
            {t('total')}
          </Text>
          <Text type="h5" color={color}>
            {amount}
          </Text>
          <Icon name="arrow-left-right" size={SPACING.SPACING_14} color={COLORS.NEUTRAL50} />
          <Text type="h5" color={color}>
            {percent}%
          </Text>
          <Icon name={totalError ? 'warning' : 'success'} size={SPACING.SPACING_18} color={color} />
        </View>
        {totalError && (
          <Text type="caption" danger accessibilityRole="alert" accessibilityLiveRegion="polite">
            {t(ERRORS[totalError])}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.NEUTRAL0, ...FOOTER_SHADOW },
  column: {
    ...COLUMN.FORM_AND_MARGINS,
    // Always leaves space for the error message. Otherwise, the jars would move each time it
    // appears.
    justifyContent: 'center',
    minHeight: normalize(56),
    paddingVertical: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_16,
  },
  /** In a low window, do not reserve space for an error message, because the jars above need it. */
  lowColumn: { minHeight: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_6 },
  title: { flex: 1 },
})
