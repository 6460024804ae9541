import type { ReplyRequest, ReplyType, Turn } from '@/chat/act/ChatAnalyzer'
import { asksForPeriod } from '@/chat/act/periods'
import { commonParams, MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import { cutPayments } from '@/chat/understand/cutPayments'
import { findRecipients } from '@/chat/understand/findRecipients'
import type { MessageEntry } from '@/chat/understand/intents'
import { isOthersMoney } from '@/chat/understand/isOthersMoney'
import { namesMember } from '@/chat/understand/memberNames'
import { overrideMessageType } from '@/chat/understand/overrideMessageType'
import { MESSAGE_TYPE_NOT_SEND } from '@/core/constants/messageTypes'
import { hasReachedMaxLength } from '@/core/money/typedAmount'
import { beginConversation } from '@/core/store/conversations'
import type { ReportKind } from '@/core/types/chatPayloads'
import type { Outcome, Processing } from './Processing'
import { readBill, readPayment } from './readBill'
import { refuseInGlobalChat } from './refuseInGlobalChat'

/** The assistant is seen to type its answer. */
const TYPING_TIME = 1000

const TUTORIALS: readonly ReplyType[] = ['TUTORIAL_ADD_EXPENSE', 'TUTORIAL_ADD_INCOME']

const NEEDS_MEMBER: readonly ReplyType[] = [
  'SELECT_MEMBERS_SPLIT_BILL',
  'INPUT_MONEY',
  'SEND_MONEY',
]

/** What a group's dialogue is about that runs in the thread, and whether it still waits for an answer. */
function groupDialogue({ isGroup, turn: { conversation } }: Processing) {
  const name = isGroup ? conversation?.name : undefined
  if (name !== 'SEND_MONEY' && name !== 'TUTORIAL_ADD_EXPENSE') return undefined
  return { name, isWaiting: conversation?.steps?.some(({ passed }) => !passed) }
}

/** Of "send money 50k" and "sent Chi 20k", which need not be asked for what they tell. */
function readTransfer({ message, actions: [first, ...others] }: MessageEntry, at: Processing) {
  if (overrideMessageType(first?.type, at.isGroup) !== 'SELECT_MEMBERS_SPLIT_BILL') return undefined
  // Who has been asked how much was sent need not say again that it was.
  const isAsked = groupDialogue(at)?.name === 'SEND_MONEY' && !isOthersMoney(message, at.members)
  const deed = isAsked ? 'send ' : ''
  for (const payment of cutPayments(message)) {
    const [recipient, another] = findRecipients(deed + payment, at.others)
    if (recipient) return { payment, recipientId: another ? undefined : recipient.userId }
  }
  return others.some(({ type }) => type === 'SEND_MONEY') ? { payment: message } : undefined
}

/** What a part is answered as: within a group's dialogue an expense may be the amount that was asked for. */
function readType(part: MessageEntry, at: Processing): ReplyType | '' {
  const type = overrideMessageType(part.actions[0]?.type, at.isGroup)
  const dialogue = groupDialogue(at)
  if (!dialogue?.isWaiting) return type
  const isAmount = type === 'SELECT_MEMBERS_SPLIT_BILL' && dialogue.name === 'SEND_MONEY'
  return isAmount || (type && TUTORIALS.includes(type)) ? 'INPUT_MONEY' : type
}

function cancel({ name }: { name: string }, at: Processing) {
  const text =
    name === 'SEND_MONEY' ? 'messagesReply.cancelSendMoneyActive' : 'messagesReply.cancelAddExpense'
  at.say([{ ...commonParams(), text }])
  at.endConversation()
}

type Answer = Omit<ReplyRequest, keyof Turn> & Partial<Turn>

async function reply(request: Answer, at: Processing) {
  const messages = await at.assistant.getSystemMessage({ ...at.turn, ...request })
  if (!messages.length) return 'nothing'
  // The server puts its list into the thread itself.
  if (at.isOnServer && MESSAGE_TYPE_NOT_SEND.some((type) => type === request.type)) {
    at.bringAnswer()
    return 'awaited'
  }
  await new Promise((resolve) => setTimeout(resolve, TYPING_TIME))
  at.say(messages)
  return 'answered'
}

/** Answers one part of a message that is no payment, or that a group has to share. */
export async function answerPart(
  part: MessageEntry,
  at: Processing,
  reportPeriod?: ReportKind,
): Promise<Outcome> {
  const text = part.message
  const transfer = readTransfer(part, at)
  const type = transfer ? 'INPUT_MONEY' : readType(part, at)
  if (!type) return 'nothing'

  const dialogue = groupDialogue(at)
  if (dialogue && type === 'CANCEL') {
    cancel(dialogue, at)
    return 'answered'
  }

  const [period, replyType] = at.assistant.getPeriodByMessageType(type, text, at.turn.conversation)
  if (refuseInGlobalChat(type, at) || refuseInGlobalChat(replyType, at)) return 'answered'
  if (at.isUserNotInProfile && NEEDS_MEMBER.includes(replyType)) {
    at.endConversation()
    at.say(at.getDeactivatedMessage())
    return 'answered'
  }
  if (replyType !== 'SELECT_MEMBERS_SPLIT_BILL' && replyType !== 'INPUT_MONEY') {
    // "Delete yesterday's coffee" is asked and answered at once.
    const conversation = beginConversation(type, at.turn.chatHistoryId) ?? at.turn.conversation
    return reply({ type: replyType, period, reportPeriod, conversation }, at)
  }

  // No income is shared, and who got something from a member is owed or owes it.
  const isIncome = part.actions[0]?.type === 'ADD_INCOME' && namesMember(text, at.members)
  if (!transfer && (isIncome || isOthersMoney(text, at.members))) {
    at.say(MESSAGE_RESPONSE().MISC)
    return 'answered'
  }
  const transactionParams = transfer
    ? readPayment(transfer.payment, at.currency)
    : readBill(text, at.currency, at.turn.saidAt)
  const { amount } = transactionParams
  if (!amount || hasReachedMaxLength(String(amount))) {
    at.say(MESSAGE_RESPONSE().INVALID_AMOUNT)
    return 'answered'
  }
  const answered = transfer ? 'SEND_MONEY' : replyType
  // A bill ends the open question. Otherwise "cancel" would cancel a transfer too, and a period would still answer it.
  const isQuestionOpen = dialogue?.name === 'SEND_MONEY' || asksForPeriod(at.turn.conversation)
  if (answered === 'SELECT_MEMBERS_SPLIT_BILL' && isQuestionOpen) at.endConversation()
  return reply(
    { type: answered, period, transactionParams, recipientId: transfer?.recipientId },
    at,
  )
}
