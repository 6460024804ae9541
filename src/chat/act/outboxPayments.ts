import { getUserInfo } from '@/core/store/selectors/user'
import { TRANSACTION_CARD_TYPES } from '@/core/store/slices/caching'
import { removeUnprocessedMessage, saveSentPayment } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isMessageOfType } from '@/core/utils/chatMessages'
import { dateToTimestamp } from '@/core/utils/date'
import { createPaymentId } from './createPaymentId'

const findPayment = (paymentId: string) =>
  store.getState().outbox.payments.find(({ _id }) => _id === paymentId)

/**
 * Adds all payments of a message to the outbox before the first one is sent. Otherwise, the message would count as
 * processed after its first payment.
 */
export function addPaymentsToOutbox(messageId: string, paymentCount: number) {
  const userId = getUserInfo(store.getState())?._id
  for (let position = 0; position < paymentCount; position++) {
    const _id = createPaymentId(messageId, position)
    if (!findPayment(_id)) store.dispatch(saveSentPayment({ _id, userId }))
  }
}

function hasAllPayments(messageId: string) {
  let position = 0
  while (findPayment(createPaymentId(messageId, position))?.recordId) position++
  return position > 0 && !findPayment(createPaymentId(messageId, position))
}

/** Returns the transactions in a message, both before and after an edit. */
function getTransactions(message: ChatMessage) {
  const card = isMessageOfType(message, TRANSACTION_CARD_TYPES) ? message.payload : undefined
  const { newValue = [], oldValue = [] } = card ?? {}
  return [...newValue, ...oldValue, ...(message.processedTransactions ?? [])]
}

/**
 * Marks payments as recorded if their transactions appear in the given messages. Otherwise, the user could send a
 * payment again after the server's answer was lost.
 */
export function markShownPaymentsAsRecorded(messages: readonly ChatMessage[]) {
  const { payments, unanswered } = store.getState().outbox
  const unansweredPayments = payments.filter(
    ({ transaction, recordId }) => transaction && !recordId,
  )
  if (!unansweredPayments.length) return
  const transactions = messages.flatMap(getTransactions)
  let hasChanged = false
  for (const payment of unansweredPayments) {
    const { date, amount } = payment.transaction ?? {}
    const recorded = transactions.find(
      (transaction) => dateToTimestamp(transaction.date) === date && transaction.amount === amount,
    )
    if (!recorded) continue
    store.dispatch(saveSentPayment({ ...payment, recordId: recorded._id }))
    hasChanged = true
  }
  if (!hasChanged) return
  for (const { message, isSending } of unanswered) {
    if (!isSending && hasAllPayments(message._id))
      store.dispatch(removeUnprocessedMessage(message._id))
  }
}
