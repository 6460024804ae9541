/*
 * Renders the money column of a transaction as one or two texts aligned to the right. Without
 * `part`, the whole amount is written and the transaction's type picks its colour. With `part`,
 * both the figure and the colour of the large text come from it, and a smaller line follows if it
 * carries a second amount. Both lines pass through the same local helpers, so they share one
 * currency and one deleted look.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS } from '@/core/constants'
import type { Transaction } from '@/core/types/transaction'
import { category } from '@/core/utils/category'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import type { groupPart } from '@/feature/shared/TransactionCard/groupPart'

interface AmountsProps {
  transaction: Transaction
  /** In a group: what the transaction is to the user. */
  part?: ReturnType<typeof groupPart>
}

/** The amount or, in a group, the user's part of it and the rest. */
export function Amounts({ transaction, part }: AmountsProps) {
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const { type, currency, isDeleted } = transaction
  const write = (value: number) =>
    formatCurrencyIncludeUnitAndSymbol({ value, currencyCode: currency })
  // Deletion wins over the colour passed in: the text turns grey and is struck through. Comparing
  // with true turns a missing flag into a plain false.
  const look = (color?: string) => ({
    color: isDeleted ? COLORS.NEUTRAL40 : color,
    lineThrough: isDeleted === true,
  })
  const ownColor = type === 'EXPENSE' ? COLORS.DANGER50 : COLORS.SUCCESS50

  // The second line is tested against undefined, not truthiness, so a second amount of 0 is still
  // written.
  return (
    <View style={styles.column}>
      <Text type="h5" {...look(part ? category(part.kind).typeColor : ownColor)}>
        {write(part ? part.amount : transaction.amount)}
      </Text>
      {part?.secondAmount !== undefined && (
        <Text
          type="caption"
          {...look(part.kind === 'self-paid' ? COLORS.WARNING50 : COLORS.NEUTRAL40)}
        >
          {write(part.secondAmount)}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end', alignSelf: 'flex-start' },
})
