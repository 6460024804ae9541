/*
 * Supplies the shared jar card with the amount of each jar and adds the new and old totals of all
 * jars. The same amount function feeds the rows and the totals, so both treat missing values
 * alike. The totals are passed as children, which the shared card places between its title and the
 * rows.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { sumHundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import { useTranslate } from '@/core/translation/useTranslate'
import type { BudgetJar } from '@/core/types/jar'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { toNumberOrZero } from './changedJars'
import { JarSettingChange } from './JarSettingChange'

/**
 * A deleted jar arrives as undefined and counts as zero.
 */
const getAmount = (jar?: BudgetJar) => toNumberOrZero(jar?.amount)

/**
 * Adding in hundredths avoids the rounding errors of decimal fractions: 0.1 and 0.2 are added as
 * 10 and 20, then turned back into 0.3. A missing list is summed as an empty one.
 */
const getTotal = (jars?: BudgetJar[] | null) =>
  toAmount(sumHundredths((jars ?? []).map((jar) => toHundredths(getAmount(jar)))))

/** Shows that a member has changed the amounts in the jars (budgets). */
export function ChangeJBMFamilyProfileMemo({ message }: CardProps<'jarAmounts'>) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  // Adapts the formatter, which takes an object, to the plain number that the rows pass.
  const formatAmount = (value: number) => formatCurrencyIncludeUnitAndSymbol({ value })

  return (
    <JarSettingChange
      message={message}
      sentence={t('profileSharing.changeJarBudgetManagement')}
      title={t('profileSharing.jarsBudget')}
      getValue={getAmount}
      formatValue={formatAmount}
      setting="JARS_BUDGETING_MANAGEMENT"
    >
      <Text type="caption" gray>
        {t('profileSharing.totalBudget')}
      </Text>
      <View style={styles.totals}>
        <Text type="h4" color={COLORS.SUCCESS50}>
          {formatAmount(getTotal(message.payload?.newValue))}
        </Text>
        <Text type="body3" gray lineThrough>
          {formatAmount(getTotal(message.payload?.oldValue))}
        </Text>
      </View>
    </JarSettingChange>
  )
}

const styles = StyleSheet.create({
  totals: {
    flexDirection: 'row',
    alignItems: 'baseline',
    flexWrap: 'wrap',
    gap: SPACING.SPACING_8,
  },
})
