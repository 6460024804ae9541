import type { MessageContext, ReplyRequest, ReplyType } from '@/chat/act/ChatAnalyzer'
import { isAskingForPeriod } from '@/chat/act/periods'
import { commonParams, MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import { findRecipients } from '@/chat/understand/findRecipients'
import type { MessagePart } from '@/chat/understand/intents'
import { isAboutOtherMembersMoney } from '@/chat/understand/isAboutOtherMembersMoney'
import { hasMemberName } from '@/chat/understand/memberNames'
import { overrideMessageType } from '@/chat/understand/overrideMessageType'
import { splitPaymentTexts } from '@/chat/understand/splitPaymentTexts'
import { MESSAGE_TYPE_NOT_SEND } from '@/core/constants/messageTypes'
import { hasReachedMaxLength } from '@/core/money/typedAmount'
import { createConversation } from '@/core/store/conversations'
import type { ReportKind } from '@/core/types/chatPayloads'
import type { ProcessingContext, ProcessingResult } from './ProcessingContext'
import { parseBill, parsePayment } from './parseBill'
import { refuseInGlobalChat } from './refuseInGlobalChat'

/** How long the typing indicator is visible before a reply, in milliseconds. */
const TYPING_TIME = 1000

const TUTORIALS: readonly ReplyType[] = ['TUTORIAL_ADD_EXPENSE', 'TUTORIAL_ADD_INCOME']

const MEMBERS_ONLY: readonly ReplyType[] = [
  'SELECT_MEMBERS_SPLIT_BILL',
  'INPUT_MONEY',
  'SEND_MONEY',
]

/**
 * Returns the conversation in which a group member records a payment, and whether the assistant still waits for
 * input.
 */
function getGroupConversation({ isGroup, turn: { conversation } }: ProcessingContext) {
  const name = isGroup ? conversation?.name : undefined
  if (name !== 'SEND_MONEY' && name !== 'TUTORIAL_ADD_EXPENSE') return undefined
  return { name, isWaiting: conversation?.steps?.some(({ passed }) => !passed) }
}

/** Finds a transfer and its recipient in a text, such as "send money 50k" or "sent Chi 20k". */
function findTransfer(
  { message, actions: [first, ...others] }: MessagePart,
  context: ProcessingContext,
) {
  if (overrideMessageType(first?.type, context.isGroup) !== 'SELECT_MEMBERS_SPLIT_BILL')
    return undefined
  // After the question "How much did you send?", the user may answer "20 to Chi". Add the missing verb.
  const isAnswer =
    getGroupConversation(context)?.name === 'SEND_MONEY' &&
    !isAboutOtherMembersMoney(message, context.members)
  const verb = isAnswer ? 'send ' : ''
  for (const payment of splitPaymentTexts(message)) {
    const [recipient, another] = findRecipients(verb + payment, context.others)
    if (recipient) return { payment, recipientId: another ? undefined : recipient.userId }
  }
  return others.some(({ type }) => type === 'SEND_MONEY') ? { payment: message } : undefined
}

/**
 * Returns the type of the reply to a part of a message. In a group, a text that looks like an expense may be the
 * amount that the assistant has asked for.
 */
function getReplyType(part: MessagePart, context: ProcessingContext): ReplyType | '' {
  const type = overrideMessageType(part.actions[0]?.type, context.isGroup)
  const conversation = getGroupConversation(context)
  if (!conversation?.isWaiting) return type
  const isAmount = type === 'SELECT_MEMBERS_SPLIT_BILL' && conversation.name === 'SEND_MONEY'
  return isAmount || (type && TUTORIALS.includes(type)) ? 'INPUT_MONEY' : type
}

function cancel({ name }: { name: string }, context: ProcessingContext) {
  const text =
    name === 'SEND_MONEY' ? 'messagesReply.cancelSendMoneyActive' : 'messagesReply.cancelAddExpense'
  context.postMessages([{ ...commonParams(), text }])
  context.endConversation()
}

type PartialRequest = Omit<ReplyRequest, keyof MessageContext> & Partial<MessageContext>

async function reply(request: PartialRequest, context: ProcessingContext) {
  const messages = await context.assistant.getSystemMessage({ ...context.turn, ...request })
  if (!messages.length) return 'nothing'
  // The server adds this reply to the thread.
  if (context.isOnServer && MESSAGE_TYPE_NOT_SEND.some((type) => type === request.type)) {
    context.loadReplies()
    return 'awaited'
  }
  await new Promise((resolve) => setTimeout(resolve, TYPING_TIME))
  context.postMessages(messages)
  return 'answered'
}

/** Replies to a part of a message. Does not record payments, except for the bills and transfers of a group. */
export async function replyToMessagePart(
  part: MessagePart,
  context: ProcessingContext,
  reportPeriod?: ReportKind,
): Promise<ProcessingResult> {
  const text = part.message
  const transfer = findTransfer(part, context)
  const type = transfer ? 'INPUT_MONEY' : getReplyType(part, context)
  if (!type) return 'nothing'

  const groupConversation = getGroupConversation(context)
  if (groupConversation && type === 'CANCEL') {
    cancel(groupConversation, context)
    return 'answered'
  }

  const [period, replyType] = context.assistant.getPeriodByMessageType(
    type,
    text,
    context.turn.conversation,
  )
  if (refuseInGlobalChat(type, context) || refuseInGlobalChat(replyType, context)) return 'answered'
  if (context.isUserNotInProfile && MEMBERS_ONLY.includes(replyType)) {
    context.endConversation()
    context.postMessages(context.getDeactivatedMessage())
    return 'answered'
  }
  if (replyType !== 'SELECT_MEMBERS_SPLIT_BILL' && replyType !== 'INPUT_MONEY') {
    // "Delete yesterday's coffee" starts a conversation, and already answers its first question, which asks for the
    // period.
    const conversation =
      createConversation(type, context.turn.chatHistoryId) ?? context.turn.conversation
    return reply({ type: replyType, period, reportPeriod, conversation }, context)
  }

  // In a group, users cannot share income or record another member's payment.
  const isIncome = part.actions[0]?.type === 'ADD_INCOME' && hasMemberName(text, context.members)
  if (!transfer && (isIncome || isAboutOtherMembersMoney(text, context.members))) {
    context.postMessages(MESSAGE_RESPONSE().MISC)
    return 'answered'
  }
  const transactionParams = transfer
    ? parsePayment(transfer.payment, context.currency)
    : parseBill(text, context.currency, context.turn.sentAt)
  const { amount } = transactionParams
  if (!amount || hasReachedMaxLength(String(amount))) {
    context.postMessages(MESSAGE_RESPONSE().INVALID_AMOUNT)
    return 'answered'
  }
  const finalType = transfer ? 'SEND_MONEY' : replyType
  // A new bill ends an open question. Otherwise, "cancel" or a period in the next message would be taken as its
  // answer.
  const isQuestionOpen =
    groupConversation?.name === 'SEND_MONEY' || isAskingForPeriod(context.turn.conversation)
  if (finalType === 'SELECT_MEMBERS_SPLIT_BILL' && isQuestionOpen) context.endConversation()
  return reply(
    { type: finalType, period, transactionParams, recipientId: transfer?.recipientId },
    context,
  )
}
