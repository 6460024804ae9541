import { StyleSheet, View } from 'react-native'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { toHistoryRows } from '@/feature/TransactionDetail/historyRows'
import { Card } from '@/feature/TransactionDetail/widget/Card'
import { ItemChanged } from './ItemChanged'

interface HistoryProps {
  transaction: Transaction
  /** The category that the transaction is shown with. It determines the sign of the amounts. */
  categoryType: string
}

/** Lists who created, edited or deleted a transaction, and when. */
export function History({ transaction, categoryType }: HistoryProps) {
  const { t } = useTranslate()
  const { editHistory, type, currency } = transaction
  const rows = toHistoryRows(editHistory ?? [], type)

  return (
    <Card title={t('transactionDetail.history')}>
      {rows.length > 0 && (
        <View>
          {rows.map((row, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: counted from the oldest row, so keys stay the same
            <View key={rows.length - index} style={index > 0 && styles.separated}>
              <ItemChanged history={row} categoryType={categoryType} currency={currency} />
            </View>
          ))}
        </View>
      )}
    </Card>
  )
}

const styles = StyleSheet.create({
  separated: {
    marginTop: SPACING.SPACING_12,
    paddingTop: SPACING.SPACING_12,
    borderTopWidth: 1,
    borderColor: COLORS.NEUTRAL20,
  },
})
