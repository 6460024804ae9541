/*
 * Draws a list of transactions as a stack of blocks: a heading with the period, the visible rows,
 * and a footer with buttons. `useTransactionListCard` decides which rows are visible and what the
 * buttons do, while this component decides which blocks appear. The action of the message turns
 * the list into a choice, and an old message loses its footer.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text/Text'
import { COLORS, SPACING } from '@/core/constants'
import { useTranslate } from '@/core/translation/useTranslate'
import { CardButton } from '@/feature/Chat/card/CardButton'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { formatPeriod } from '@/feature/Chat/card/formatPeriod'
import { TextAction } from '@/feature/Chat/card/TextAction'
import { MESSAGE } from '@/feature/Chat/list/messageSizes'
import { ListedTransaction } from './ListedTransaction'
import { ListTotals } from './ListTotals'
import { useTransactionListCard } from './useTransactionListCard'

/** Lists the first transactions of a period. Buttons below show more of them, or open the history. */
export function TransactionHistoryMemo(props: CardProps<'transactionList'>) {
  // Kept whole, because `formatPeriod` needs the translation object and not just `t`.
  const translation = useTranslate()
  const { t } = translation
  const { isGroup, dateRange, visibleTransactions, hasMore, showMore, viewAll } =
    useTransactionListCard(props)
  const { message, thread } = props
  // Without a payload the card still renders: no title, totals of type `BOTH`, and the text for an
  // empty list.
  const { transactionTitle, transactionType, transactionGroups, messageType } =
    message.payload ?? {}
  // The row count starts above zero and never falls below its start, so no visible rows means that
  // the list itself is empty.
  const isEmpty = visibleTransactions.length === 0
  // Whether the user has to choose a transaction to edit or delete.
  const isChoice = message.action === 'UPDATE' || message.action === 'DELETE'

  // The totals give way when the user has to choose a row, and lists of a group have none. Exactly
  // one block carries the rounded bottom corners: the text for an empty list, the footer of a
  // current message, or the last visible row of an old one. A new block at the end has to take
  // over that style.
  return (
    <View style={styles.card}>
      <View style={[styles.block, styles.top]}>
        {transactionTitle && <Text type="h5">{t(transactionTitle)}</Text>}
        <Text type="caption" gray>
          {formatPeriod(dateRange, translation)}
        </Text>
        {isChoice && !isEmpty && <Text type="body2">{t('chat.chooseTransaction')}</Text>}
        {!isGroup && !isChoice && (
          <ListTotals type={transactionType ?? 'BOTH'} list={transactionGroups} />
        )}
      </View>
      {visibleTransactions.map((transaction, index) => (
        <ListedTransaction
          key={transaction._id}
          transaction={transaction}
          messageType={messageType}
          isSelectableByText={isChoice && !thread.isOldMessage}
          style={thread.isOldMessage && index === visibleTransactions.length - 1 && styles.bottom}
        />
      ))}
      {isEmpty && (
        <View style={[styles.block, styles.bottom]}>
          <Text type="h5">{t('chat.noTransaction')}</Text>
        </View>
      )}
      {!isEmpty && !thread.isOldMessage && (
        <View style={[styles.footer, styles.bottom]}>
          {hasMore && (
            <>
              <TextAction label="chat.showMore" onPress={showMore} />
              <CardButton label={t('chat.showMore')} onPress={showMore} style={styles.button} />
            </>
          )}
          <TextAction label="chat.viewAll" onPress={viewAll} />
          <CardButton label={t('chat.viewAll')} onPress={viewAll} style={styles.button} />
        </View>
      )}
    </View>
  )
}

const RADIUS = MESSAGE.BORDER_RADIUS_TRANSACTION

/**
 * The card has no background of its own, so the margin below a block shows as a thin line between
 * it and the next one.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'stretch' },
  block: {
    marginBottom: 1,
    paddingVertical: SPACING.SPACING_8,
    paddingHorizontal: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  top: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  bottom: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
  footer: {
    flexDirection: 'row',
    gap: SPACING.SPACING_4,
    paddingHorizontal: SPACING.SPACING_12,
    backgroundColor: COLORS.NEUTRAL0,
  },
  button: { flex: 1, paddingHorizontal: SPACING.SPACING_8 },
})
