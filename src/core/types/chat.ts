import type { ImageSourcePropType } from 'react-native'
import type { CARD_KINDS, CardKind, CardMessageType } from '@/core/constants/cardKinds'
import type { MessageType } from '@/core/constants/messageTypes'
import type { CardMessageParams, ChatPayloads } from './chatPayloads'
import type { Transaction } from './transaction'

export interface ChatUser {
  /** 1 for the signed-in user, 2 for the assistant. */
  _id: 1 | 2
  name: string
  /** A URL for users, and an image from the app's files for the assistant. */
  avatar: string | ImageSourcePropType
}

export interface ChatSender {
  userId?: string | null
  senderId?: string | null
  senderProfileName?: string | null
  receiverId?: string | null
}

interface MessageBase {
  _id: string
  /** Plain text, or a translation key that is translated when the message is rendered. */
  text: string
  /** An ISO 8601 string if the message was restored from the cache. */
  createdAt: string | number | Date
  user: ChatUser
  processedTransactions?: Transaction[]
  senderInfo?: ChatSender
  threadMessageCount?: number
  newThreadMessageCount?: number
  lastMessageAt?: string | number | Date
  threadSummary?: string
  originChatHistoryId?: string
  isUnRead?: boolean
  isGlobal?: boolean
  isMessageAllProfiles?: boolean
  action?: string
}

/** A message from the user, either typed or sent by a button on a card. Buttons can add parameters. */
interface UserMessage extends MessageBase {
  type?: undefined
  payload?: { params?: CardMessageParams }
}

/** The data of the card that renders a message type. */
export type PayloadOf<Type extends CardMessageType> = ChatPayloads[(typeof CARD_KINDS)[Type]]

/** Maps each message type to a message with the matching payload. */
type CardMessages = {
  [Type in CardMessageType]: MessageBase & { type: Type; payload?: PayloadOf<Type> }
}

export type MessageOf<Type extends CardMessageType> = CardMessages[Type]

/** A message that is rendered by a card of the given kind. */
export type CardMessage<Kind extends CardKind> = MessageOf<
  {
    [Type in CardMessageType]: (typeof CARD_KINDS)[Type] extends Kind ? Type : never
  }[CardMessageType]
>

/** A chat message, as the app stores and renders it. */
export type ChatMessage = UserMessage | MessageOf<CardMessageType>

/**
 * A request that takes several messages, such as selecting a report and then its period. Each step is complete
 * when a message of its type arrives.
 */
export interface Conversation {
  name: MessageType
  /**
   * The id of the thread in which the conversation takes place. Messages in other threads do not continue it.
   */
  threadId?: string
  /** Undefined if the conversation only stores which report the user has selected. */
  steps?: ConversationStep[]
}

export interface ConversationStep {
  type: MessageType
  passed: boolean
}

/** Identifies the thread that is open in the chat. */
export interface ThreadParams {
  /** The id of its first message. */
  messageId: string
  isGlobal: boolean
}
