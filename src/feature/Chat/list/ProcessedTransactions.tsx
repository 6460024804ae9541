import { StyleSheet, View } from 'react-native'
import { COLORS } from '@/core/constants'
import type { ChatMessage } from '@/core/types/chat'
import { TransactionCard } from '@/feature/Chat/card/TransactionCard/TransactionCard'
import { MESSAGE } from './messageSizes'

interface ProcessedTransactionsProps {
  message: ChatMessage
  isFocus: boolean
}

/**
 * Shows the transactions that were recorded in a message's thread. Used below the message in the
 * main chat.
 */
export function ProcessedTransactions({ message, isFocus }: ProcessedTransactionsProps) {
  const { processedTransactions = [], senderInfo } = message

  return (
    <View style={[styles.block, isFocus && styles.focused]}>
      {processedTransactions.map((transaction, index) => (
        <TransactionCard
          key={transaction._id}
          transaction={transaction}
          // If the last editor is known, name that member, as in a list.
          messageType={transaction.transactionEdit ? 'LIST_TRANSACTION' : 'ADD_TRANSACTION'}
          senderInfo={senderInfo}
          style={[
            isFocus && styles.focusedCard,
            index === processedTransactions.length - 1 && styles.last,
            isFocus && index === processedTransactions.length - 1 && styles.focusedLast,
          ]}
        />
      ))}
    </View>
  )
}

const RADIUS = MESSAGE.BORDER_RADIUS_TRANSACTION

const styles = StyleSheet.create({
  block: {
    alignSelf: 'stretch',
    borderBottomLeftRadius: RADIUS,
    borderBottomRightRadius: RADIUS,
    borderTopWidth: MESSAGE.BORDER_WIDTH / 2,
    borderTopColor: COLORS.NEUTRAL20,
  },
  focused: {
    borderWidth: MESSAGE.BORDER_WIDTH,
    borderTopWidth: 0,
    paddingTop: MESSAGE.BORDER_WIDTH / 2,
    borderColor: COLORS.PRIMARY80,
    backgroundColor: COLORS.PRIMARY10,
  },
  last: {
    marginBottom: 0,
    borderBottomLeftRadius: RADIUS / 1.5,
    borderBottomRightRadius: RADIUS / 1.5,
  },
  // The cards extend under the border, so that nothing moves when it appears.
  focusedCard: {
    marginHorizontal: -MESSAGE.BORDER_WIDTH,
    backgroundColor: COLORS.TRANSPARENT,
  },
  focusedLast: { marginBottom: -MESSAGE.BORDER_WIDTH },
})
