import { getUserInfo } from '@/core/store/selectors/user'
import { TELLING } from '@/core/store/slices/caching'
import { markAnswered, notePayment } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { isOfType } from '@/core/utils/chatMessages'
import { dateToTimestamp } from '@/core/utils/date'
import { toPaymentId } from './toPaymentId'

const find = (paymentId: string) =>
  store.getState().outbox.payments.find(({ _id }) => _id === paymentId)

/** Notes the payments of a message before the first one is recorded: it is done when all of them are. */
export function expectPayments(messageId: string, count: number) {
  const userId = getUserInfo(store.getState())?._id
  for (let position = 0; position < count; position++) {
    const _id = toPaymentId(messageId, position)
    if (!find(_id)) store.dispatch(notePayment({ _id, userId }))
  }
}

function hasAllPayments(messageId: string) {
  let position = 0
  while (find(toPaymentId(messageId, position))?.recordId) position++
  return position > 0 && !find(toPaymentId(messageId, position))
}

/** The transactions that a message tells of, as they were and as they are. */
function toldBy(message: ChatMessage) {
  const card = isOfType(message, TELLING) ? message.payload : undefined
  const { newValue = [], oldValue = [] } = card ?? {}
  return [...newValue, ...oldValue, ...(message.processedTransactions ?? [])]
}

/**
 * An answer may be lost on its way back. The card that tells of a payment is as good as one: what has asked for
 * it is not offered again.
 */
export function settlePayments(messages: readonly ChatMessage[]) {
  const { payments, unanswered } = store.getState().outbox
  const open = payments.filter(({ transaction, recordId }) => transaction && !recordId)
  if (!open.length) return
  const told = messages.flatMap(toldBy)
  let hasSettled = false
  for (const payment of open) {
    const { date, amount } = payment.transaction ?? {}
    const record = told.find((one) => dateToTimestamp(one.date) === date && one.amount === amount)
    if (!record) continue
    store.dispatch(notePayment({ ...payment, recordId: record._id }))
    hasSettled = true
  }
  if (!hasSettled) return
  for (const { message, isSending } of unanswered) {
    if (!isSending && hasAllPayments(message._id)) store.dispatch(markAnswered(message._id))
  }
}
