/*
 * Shows the whole income as a heading, then one row for each jar with its icon, name, percentage
 * and amount. The percentages are worked out here from the amounts, not read from the transaction.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, normalize, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { CategoryIcon } from '@/feature/shared/CategoryIcon/CategoryIcon'

/** Shows how an income is divided between the jars (budgets). */
export function JarSplit({ income }: { income: Transaction }) {
  const { tText } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol, formatAmountCalculator } = useMoneyFormat()
  // The jars have no currency of their own here and are formatted in that of the income. Without
  // `budgets`, only the heading is shown. A jar of 100 in an income of 300 gives 33.3%. Each jar
  // is rounded separately, so three such jars add up to 99.9%, not 100%.
  const { amount, currency: currencyCode, budgets } = income

  return (
    <>
      <Text type="h5">
        {formatCurrencyIncludeUnitAndSymbol({
          value: amount,
          currencyCode,
          formatQuery: '0,0[.]00',
        })}
      </Text>
      {budgets?.map((jar) => (
        <View key={jar.type} style={styles.jar}>
          <CategoryIcon code={jar.type} size={normalize(20)} />
          <View>
            <Text type="body3">
              {tText(category(jar.type).category)}
              <Text type="body3" color={COLORS.NEUTRAL50}>
                {` (${formatAmountCalculator(((jar.amount / amount) * 100).toFixed(1))}%)`}
              </Text>
            </Text>
            <Text type="body3" bold>
              {formatCurrencyIncludeUnitAndSymbol({ value: jar.amount, currencyCode })}
            </Text>
          </View>
        </View>
      ))}
    </>
  )
}

const styles = StyleSheet.create({
  jar: { flexDirection: 'row', alignItems: 'center', gap: SPACING.SPACING_8 },
})
