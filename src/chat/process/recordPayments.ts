import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import type { MessagePart } from '@/chat/understand/intents'
import { MAX_AMOUNT } from '@/core/money/maxAmount'
import type { Transaction } from '@/core/types/transaction'
import type { ProcessingContext, ProcessingResult } from './ProcessingContext'
import { parsePayment } from './parseBill'
import { refuseInGlobalChat } from './refuseInGlobalChat'

const isIncome = ({ actions }: MessagePart) => actions[0]?.type === 'ADD_INCOME'

/**
 * Records the payments of a message in the order of the text. Refuses payments above the maximum amount. This
 * function is not for groups, because their members share a payment on a card.
 */
export async function recordPayments(
  payments: MessagePart[],
  context: ProcessingContext,
): Promise<ProcessingResult> {
  const [first] = payments
  if (!first) return 'nothing'
  if (refuseInGlobalChat(isIncome(first) ? 'ADD_INCOME' : 'ADD_EXPENSE', context)) return 'answered'
  if (context.isUserNotInProfile) {
    context.postMessages(context.getDeactivatedMessage())
    return 'answered'
  }

  const parts = payments.filter(
    ({ message }) => parsePayment(message, context.currency).amount < MAX_AMOUNT,
  )
  if (parts.length < payments.length) context.postMessages(MESSAGE_RESPONSE().INVALID_AMOUNT)
  if (!parts.length) return 'answered'

  if (context.isOnServer) context.addPaymentsToOutbox(parts.length)
  const recorded: Transaction[] = []
  for (const [position, part] of parts.entries()) {
    const type = isIncome(part) ? 'INCOME' : 'EXPENSE'
    const { message, day } = part
    // Each payment is analyzed separately. Add the date if only another part of the message contains it.
    const text = day ? `${message} ${day}` : message
    const transaction = await context.assistant.transactionAnalyzer(
      text,
      type,
      context.turn,
      position,
    )
    if (transaction) recorded.push(transaction)
  }
  context.endConversation()
  if (!recorded.length) return 'nothing'
  context.onRecorded()
  // The server adds the payments' cards to the thread.
  if (context.isOnServer) {
    context.loadReplies()
    return 'awaited'
  }

  for (const transaction of recorded) {
    const type = transaction.type === 'INCOME' ? 'ADD_INCOME' : 'ADD_EXPENSE'
    context.postMessages(
      await context.assistant.getSystemMessage({ ...context.turn, type, transaction }),
    )
  }
  return 'answered'
}
