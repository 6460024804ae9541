import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { getTransactionSummary } from '@/feature/shared/TransactionCard/getTransactionSummary'

interface TransactionAmountsProps {
  transaction: Transaction
  /** The transaction from the user's point of view. Undefined outside of groups. */
  part?: ReturnType<typeof getTransactionSummary>
}

/**
 * Shows the amount of a transaction. In a group, shows the user's share and the remaining amount.
 */
export function TransactionAmounts({ transaction, part }: TransactionAmountsProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { type, currency, isDeleted } = transaction
  const format = (value: number) =>
    formatCurrencyIncludeUnitAndSymbol({ value, currencyCode: currency })
  const getTextStyle = (color?: string) => ({
    color: isDeleted ? COLORS.NEUTRAL40 : color,
    lineThrough: isDeleted === true,
  })
  const ownColor = type === 'EXPENSE' ? COLORS.DANGER50 : COLORS.SUCCESS50

  return (
    <View style={styles.column}>
      <Text type="h5" {...getTextStyle(part ? category(part.kind).typeColor : ownColor)}>
        {format(part ? part.amount : transaction.amount)}
      </Text>
      {part?.secondAmount !== undefined && (
        <Text
          type="caption"
          {...getTextStyle(part.kind === 'self-paid' ? COLORS.WARNING50 : COLORS.NEUTRAL40)}
        >
          {format(part.secondAmount)}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', alignSelf: 'flex-start' },
})
