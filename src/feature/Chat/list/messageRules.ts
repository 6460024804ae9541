import type { MessageType } from '@/core/constants/messageTypes'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { lookOf } from '@/feature/Chat/card/cards'

// How a message is drawn, as far as that follows from the message itself.

/** A longer silence before a message is told by its time. */
const SILENCE = 360_000

const timeOf = (time: ChatMessage['createdAt']) => new Date(time).getTime()

export const hasTimeLabel = (message: ChatMessage, previous?: ChatMessage) =>
  !previous || timeOf(message.createdAt) - timeOf(previous.createdAt) >= SILENCE

/** Whether its card shows what has become of a payment, and can change it. */
export const tellsOfPayment = (message: ChatMessage) => lookOf(message)?.tellsOfPayment === true

/** A sentence of the server's, to which there is no reply. */
const isStatement = ({ type, payload }: ChatMessage) =>
  type !== undefined && String(payload?.messageType) === 'RAW_MARKDOWN'

export const hasThread = (message: ChatMessage) => !isStatement(message)

export const isQuiet = (message: ChatMessage) =>
  message.type === 'LOW_BUDGET_WARNING' || isStatement(message)

export const hasReplies = ({ threadMessageCount = 0 }: ChatMessage) => threadMessageCount > 1

/** Takes the whole width, whatever it says. */
export const isWide = (message: ChatMessage) =>
  Boolean(message.processedTransactions?.length) || lookOf(message)?.isWide === true

/** The member who has caused the message, if that is somebody else. */
export function senderNameOf(message: ChatMessage): string {
  const { userId, senderId, senderProfileName } = message.senderInfo ?? {}
  if (!tellsOfPayment(message) || !userId || userId === senderId) return ''
  return senderProfileName ?? ''
}

export interface QuickReply {
  label: TranslationKey
  action: NonNullable<ChatRouteParams['THREAD_CHAT']['quickActionType']>
}

const REPLY: QuickReply = { label: 'messagesReply.reply', action: '' }
const ADD_TAGS: QuickReply = { label: 'messagesReply.addTags', action: 'ADD_TAGS' }
const CHANGE_CATEGORY: QuickReply = {
  label: 'messagesReply.changeCategory',
  action: 'CHANGE_CATEGORY',
}

/** Below these the main chat offers nothing. */
const MESSAGE_NOT_RENDER_QUICK_REPLY: readonly MessageType[] = [
  'USER_PROFILE_DEACTIVATED',
  'ADD_ACCOUNT_PROFILE_PARTNER',
  'LIST_TRANSACTION',
]

/** What the main chat offers below a message that nobody has replied to. */
export function quickRepliesTo(message: ChatMessage, profileType?: ProfileType): QuickReply[] {
  const { type } = message
  if (type && MESSAGE_NOT_RENDER_QUICK_REPLY.includes(type)) return []
  if (!tellsOfPayment(message)) return [REPLY]
  if (profileType === 'GROUP') return [REPLY, ADD_TAGS]
  if (profileType === 'FAMILY') return [REPLY, CHANGE_CATEGORY, ADD_TAGS]
  return [REPLY]
}
