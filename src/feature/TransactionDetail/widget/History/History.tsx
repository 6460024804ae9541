import { StyleSheet, View } from 'react-native'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import type { Transaction } from '@/core/types/transaction'
import { createHistoryRows } from '@/feature/TransactionDetail/createHistoryRows'
import { DetailCard } from '@/feature/TransactionDetail/widget/DetailCard'
import { ItemChanged } from './ItemChanged'

interface HistoryProps {
  transaction: Transaction
  /** The displayed category. It determines whether amounts have a plus or minus sign. */
  categoryType: string
}

/** Lists who created, edited or deleted a transaction, and when. */
export function History({ transaction, categoryType }: HistoryProps) {
  const { t } = useTranslate()
  const { editHistory, type, currency } = transaction
  const rows = createHistoryRows(editHistory ?? [], type)

  return (
    <DetailCard title={t('transactionDetail.history')}>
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
    </DetailCard>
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
