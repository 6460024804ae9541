import type { MessageType } from '@/core/constants/messageTypes'
import type { ChatRouteParams } from '@/core/navigation/routeParams'
import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { getCardDefinition } from '@/feature/Chat/card/getCardDefinition'

// These rules for rendering a message depend only on the message itself.

/** If two messages are at least this many milliseconds apart, the time is shown between them. */
const MIN_PAUSE = 360_000

const getTime = (time: ChatMessage['createdAt']) => new Date(time).getTime()

export const hasTimeLabel = (message: ChatMessage, previousMessage?: ChatMessage) =>
  !previousMessage || getTime(message.createdAt) - getTime(previousMessage.createdAt) >= MIN_PAUSE

/** Whether the message's card shows a transaction that the user can edit there. */
export const isPaymentCard = (message: ChatMessage) =>
  getCardDefinition(message)?.isPaymentCard === true

/** Whether the message is a text from the server to which the user cannot reply. */
const isServerText = ({ type, payload }: ChatMessage) =>
  type !== undefined && String(payload?.messageType) === 'RAW_MARKDOWN'

export const hasThread = (message: ChatMessage) => !isServerText(message)

export const isWithoutQuickReplies = (message: ChatMessage) =>
  message.type === 'LOW_BUDGET_WARNING' || isServerText(message)

export const hasReplies = ({ threadMessageCount = 0 }: ChatMessage) => threadMessageCount > 1

/** Whether the message always fills the width of the chat. */
export const isFullWidth = (message: ChatMessage) =>
  Boolean(message.processedTransactions?.length) || getCardDefinition(message)?.isWide === true

/**
 * Returns the name of the member who recorded the payment in a message, or an empty string if it
 * was the user.
 */
export function getSenderName(message: ChatMessage): string {
  const { userId, senderId, senderProfileName } = message.senderInfo ?? {}
  if (!isPaymentCard(message) || !userId || userId === senderId) return ''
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

/** Types of messages that have no quick replies in the main chat. */
const MESSAGE_NOT_RENDER_QUICK_REPLY: readonly MessageType[] = [
  'USER_PROFILE_DEACTIVATED',
  'ADD_ACCOUNT_PROFILE_PARTNER',
  'LIST_TRANSACTION',
]

/** Returns the quick replies that the main chat shows below a message without replies. */
export function getQuickReplies(message: ChatMessage, profileType?: ProfileType): QuickReply[] {
  const { type } = message
  if (type && MESSAGE_NOT_RENDER_QUICK_REPLY.includes(type)) return []
  if (!isPaymentCard(message)) return [REPLY]
  if (profileType === 'GROUP') return [REPLY, ADD_TAGS]
  if (profileType === 'FAMILY') return [REPLY, CHANGE_CATEGORY, ADD_TAGS]
  return [REPLY]
}
