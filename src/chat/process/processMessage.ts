import { isAskingForPeriod } from '@/chat/act/periods'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import { findCorrection } from '@/chat/understand/findCorrection'
import type { MessagePart } from '@/chat/understand/intents'
import { isUnsupportedPeriod } from '@/chat/understand/periodNames'
import { UNSUPPORTED_INTENTS } from '@/chat/understand/unsupportedIntents'
import type { ChatMessage } from '@/core/types/chat'
import { getCardParams, hasOnlyIntents, isHandledByCard, removeButtonLabels } from './messageParts'
import type { ProcessingContext, ProcessingResult } from './ProcessingContext'
import { recordPayments } from './recordPayments'
import { replyToMessagePart } from './replyToMessagePart'

const isPayment = ({ actions }: MessagePart) =>
  actions[0]?.type === 'ADD_EXPENSE' || actions[0]?.type === 'ADD_INCOME'

/** Combines all payments of a message into one bill, because the members of a group share them together. */
const toBill = (payments: MessagePart[]): MessagePart[] =>
  payments.slice(0, 1).map((last) => ({
    ...last,
    message: payments
      .map(({ message }) => message)
      .reverse()
      .join(', '),
  }))

/**
 * Processes the parts of a message. First records all payments, then replies to the last of the other parts. In a
 * group, the payments become one bill, and the bill's card is the only reply.
 */
async function processParts(
  message: ChatMessage,
  entries: MessagePart[],
  context: ProcessingContext,
): Promise<ProcessingResult> {
  if (isAskingForPeriod(context.turn.conversation) && isUnsupportedPeriod(message.text)) {
    context.postMessages(MESSAGE_RESPONSE().MISC)
    return 'answered'
  }
  const correction = context.isGlobal ? undefined : findCorrection(entries)
  const corrected = correction ? await context.correctPayment(correction) : 'nothing'
  if (corrected !== 'nothing') return corrected

  const parts = correction?.payment ? [correction.payment] : entries
  const payments = parts.filter(isPayment)
  const others = parts.filter((part) => !isPayment(part))
  const recorded = context.isGroup ? 'nothing' : await recordPayments(payments.reverse(), context)

  for (const part of context.isGroup ? [...toBill(payments), ...others] : others) {
    const outcome = await replyToMessagePart(part, context, getCardParams(message)?.period)
    if (outcome !== 'nothing') return outcome
  }

  if (hasOnlyIntents(parts, ['MISC', 'CANCEL'])) {
    const isCanceled = hasOnlyIntents(parts, ['CANCEL'])
    if (isCanceled && context.turn.conversation) context.endConversation()
    const { NOTHING_CHANGED, MISC } = MESSAGE_RESPONSE()
    await context.replyToSmallTalk(isCanceled ? NOTHING_CHANGED : MISC)
    return 'answered'
  }
  if (hasOnlyIntents(parts, ['MISC', ...UNSUPPORTED_INTENTS])) {
    context.postMessages(MESSAGE_RESPONSE().MISC)
    return 'answered'
  }
  return recorded
}

/** Processes a user's message. Then hides the typing indicator, unless the server still has to add a reply. */
export async function processMessage(message: ChatMessage, context: ProcessingContext) {
  // Do not analyze labels that a card has sent. "Huy" is a member's name here, but would be understood as "cancel".
  if (isHandledByCard(message)) {
    if (getCardParams(message)?.isUserProfileName) context.endConversation()
    context.setTyping(false)
    return
  }
  const parts = removeButtonLabels(context.assistant.analyzer(message))
  context.setTyping(parts.length > 0)
  if (!parts.length) return
  const outcome = await processParts(message, parts, context)
  if (outcome !== 'awaited') context.setTyping(false)
}
