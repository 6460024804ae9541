/*
 * Draws one column per total that the transaction type calls for, in the order given by `TOTALS`.
 * The type picks the columns, and each column names the field of `useListTotals` that holds its
 * amount, so the amounts follow later edits of stored transactions.
 */
import { StyleSheet, View } from 'react-native'
import { FittedText } from '@/components/FittedText/FittedText'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import { useMoneyFormat } from '@/core/utils/useMoneyFormat'
import { useListTotals } from './useListTotals'

type ListPayload = ChatPayloads['transactionList']

/**
 * `as const` keeps `sum` a literal type, so `totals[sum]` below is checked against the fields that
 * the hook returns.
 */
const EXPENSE = {
  label: 'chat.totalExpense',
  sum: 'totalExpense',
  color: COLORS.WARNING50,
} as const
const INCOME = { label: 'chat.totalIncome', sum: 'totalIncome', color: COLORS.SUCCESS50 } as const
/**
 * Keeps the sum and colour of the income. The undefined label makes the column skip its caption.
 */
const UNLABELLED_TOTAL = { ...INCOME, label: undefined }

/**
 * The `sum` values within one entry must differ, because they serve as React keys.
 */
const TOTALS = {
  BOTH: [EXPENSE, INCOME],
  EXPENSE: [EXPENSE],
  INCOME: [INCOME],
  SEND_MONEY: [UNLABELLED_TOTAL],
  GROUP_EXPENSE: [UNLABELLED_TOTAL],
} as const

/** Shows the total expenses and income of the transactions in a list. */
export function ListTotals({
  type,
  list,
}: {
  type: ListPayload['transactionType']
  list: ListPayload['transactionGroups']
}) {
  const { t } = useTranslate()
  const { formatCurrencyIncludeUnitAndSymbol } = useMoneyFormat()
  const totals = useListTotals(list)

  return (
    <View style={styles.row}>
      {TOTALS[type].map(({ label, sum, color }) => (
        <View key={sum} style={styles.total}>
          {label && (
            <Text type="label" gray>
              {t(label)}
            </Text>
          )}
          <FittedText
            type="h5"
            color={color}
            text={formatCurrencyIncludeUnitAndSymbol({ value: totals[sum] })}
          />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: SPACING.SPACING_8, marginTop: SPACING.SPACING_8 },
  total: { flex: 1 },
})
