import { asksForPeriod } from '@/chat/act/periods'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import type { MessageEntry } from '@/chat/understand/intents'
import { NOT_OFFERED } from '@/chat/understand/notOffered'
import { isOtherPeriod } from '@/chat/understand/periodNames'
import { readCorrection } from '@/chat/understand/readCorrection'
import type { ChatMessage } from '@/core/types/chat'
import { answerPart } from './answerPart'
import type { Outcome, Processing } from './Processing'
import { recordPayments } from './recordPayments'
import { asksOnlyFor, isSettled, paramsOf, pickParts } from './smallTalk'

const isPayment = ({ actions }: MessageEntry) =>
  actions[0]?.type === 'ADD_EXPENSE' || actions[0]?.type === 'ADD_INCOME'

/** What a group has paid for is shared as one bill, however many lines tell of it. */
const toBill = (payments: MessageEntry[]): MessageEntry[] =>
  payments.slice(0, 1).map((last) => ({
    ...last,
    message: payments
      .map(({ message }) => message)
      .reverse()
      .join(', '),
  }))

/**
 * Acts on a message of the user's. All payments are recorded, whatever else it asks for; of the rest, what
 * stands last is answered. In a group a bill goes first, and its card is the only answer.
 */
async function act(message: ChatMessage, read: MessageEntry[], at: Processing): Promise<Outcome> {
  if (asksForPeriod(at.turn.conversation) && isOtherPeriod(message.text)) {
    at.say(MESSAGE_RESPONSE().MISC)
    return 'answered'
  }
  const correction = at.isGlobal ? undefined : readCorrection(read)
  const corrected = correction ? await at.correctPayment(correction) : 'nothing'
  if (corrected !== 'nothing') return corrected

  const parts = correction?.payment ? [correction.payment] : read
  const payments = parts.filter(isPayment)
  const others = parts.filter((part) => !isPayment(part))
  const recorded = at.isGroup ? 'nothing' : await recordPayments(payments.reverse(), at)

  for (const part of at.isGroup ? [...toBill(payments), ...others] : others) {
    const outcome = await answerPart(part, at, paramsOf(message)?.period)
    if (outcome !== 'nothing') return outcome
  }

  if (asksOnlyFor(parts, ['MISC', 'CANCEL'])) {
    const isCanceled = asksOnlyFor(parts, ['CANCEL'])
    if (isCanceled && at.turn.conversation) at.endConversation()
    const { NOTHING_CHANGED, MISC } = MESSAGE_RESPONSE()
    await at.answerSmallTalk(isCanceled ? NOTHING_CHANGED : MISC)
    return 'answered'
  }
  if (asksOnlyFor(parts, ['MISC', ...NOT_OFFERED])) {
    at.say(MESSAGE_RESPONSE().MISC)
    return 'answered'
  }
  return recorded
}

/** The assistant is seen to type since the message was sent. */
export async function processMessage(message: ChatMessage, at: Processing) {
  // Whatever a chosen member's name reads as: "Huy" is also how to cancel.
  if (isSettled(message)) {
    if (paramsOf(message)?.isUserProfileName) at.endConversation()
    at.setTyping(false)
    return
  }
  const parts = pickParts(at.assistant.analyzer(message))
  at.setTyping(parts.length > 0)
  if (!parts.length) return
  const outcome = await act(message, parts, at)
  if (outcome !== 'awaited') at.setTyping(false)
}
