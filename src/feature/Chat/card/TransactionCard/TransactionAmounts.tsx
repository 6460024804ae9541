/*
 * Draws the amounts at the right edge of a transaction card. The `summary` decides the mode: when
 * it is undefined, the transaction's own amount is shown in the colour of its type, and when it is
 * given, its amount, kind and optional second amount take over. Values are formatted in the
 * transaction's currency in both modes, because the summary supplies numbers only to this
 * component.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { getGroupTransactionSummary } from '@/feature/shared/TransactionCard/getGroupTransactionSummary'

interface TransactionAmountsProps {
  transaction: Transaction
  /** The transaction from the user's point of view. Undefined outside of groups. */
  summary?: ReturnType<typeof getGroupTransactionSummary>
}

/**
 * Shows the amount of a transaction. In a group, shows the user's share and the remaining amount.
 */
export function TransactionAmounts({ transaction, summary }: TransactionAmountsProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { type, currency, isDeleted } = transaction
  const format = (value: number) =>
    formatCurrencyIncludeUnitAndSymbol({ value, currencyCode: currency })
  // Takes the colour a line would normally have and overrides it with grey plus a strike-through
  // once the transaction is deleted, so both lines change together.
  const getTextStyle = (color?: string) => ({
    color: isDeleted ? COLORS.NEUTRAL40 : color,
    lineThrough: isDeleted === true,
  })
  // Used only without a summary; for example, an EXPENSE is written in DANGER50 and every other
  // type in SUCCESS50.
  const ownColor = type === 'EXPENSE' ? COLORS.DANGER50 : COLORS.SUCCESS50

  // A `secondAmount` of 0 still gets its line, since only undefined hides it. Its colour is
  // WARNING50 for "self-paid" and NEUTRAL40 for the other kinds.
  return (
    <View style={styles.column}>
      <Text type="h5" {...getTextStyle(summary ? category(summary.kind).typeColor : ownColor)}>
        {format(summary ? summary.amount : transaction.amount)}
      </Text>
      {summary?.secondAmount !== undefined && (
        <Text
          type="caption"
          {...getTextStyle(summary.kind === 'self-paid' ? COLORS.WARNING50 : COLORS.NEUTRAL40)}
        >
          {format(summary.secondAmount)}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', alignSelf: 'flex-start' },
})
