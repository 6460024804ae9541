import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import type { MessageEntry } from '@/chat/understand/intents'
import { MOST_MONEY } from '@/core/money/mostMoney'
import type { Transaction } from '@/core/types/transaction'
import type { Outcome, Processing } from './Processing'
import { readPayment } from './readBill'
import { refuseInGlobalChat } from './refuseInGlobalChat'

const isIncome = ({ actions }: MessageEntry) => actions[0]?.type === 'ADD_INCOME'

/**
 * Records every payment of a message, in the order of the text. A group shares its bills by a card. An amount that
 * no ledger takes is said to be one: it would fail however often it was sent again.
 */
export async function recordPayments(payments: MessageEntry[], at: Processing): Promise<Outcome> {
  const [first] = payments
  if (!first) return 'nothing'
  if (refuseInGlobalChat(isIncome(first) ? 'ADD_INCOME' : 'ADD_EXPENSE', at)) return 'answered'
  if (at.isUserNotInProfile) {
    at.say(at.getDeactivatedMessage())
    return 'answered'
  }

  const parts = payments.filter(
    ({ message }) => readPayment(message, at.currency).amount < MOST_MONEY,
  )
  if (parts.length < payments.length) at.say(MESSAGE_RESPONSE().INVALID_AMOUNT)
  if (!parts.length) return 'answered'

  if (at.isOnServer) at.expectPayments(parts.length)
  const recorded: Transaction[] = []
  for (const [position, part] of parts.entries()) {
    const type = isIncome(part) ? 'INCOME' : 'EXPENSE'
    const { message, day } = part
    // Each payment is analyzed alone.
    const text = day ? `${message} ${day}` : message
    const transaction = await at.assistant.transactionAnalyzer(text, type, at.turn, position)
    if (transaction) recorded.push(transaction)
  }
  at.endConversation()
  if (!recorded.length) return 'nothing'
  at.onRecorded()
  // The server puts its cards into the thread itself.
  if (at.isOnServer) {
    at.bringAnswer()
    return 'awaited'
  }

  for (const transaction of recorded) {
    const type = transaction.type === 'INCOME' ? 'ADD_INCOME' : 'ADD_EXPENSE'
    at.say(await at.assistant.getSystemMessage({ ...at.turn, type, transaction }))
  }
  return 'answered'
}
