import type { ImageSourcePropType } from 'react-native'
import type { MessageType } from '@/core/constants/messageTypes'
import type { ChatPayloads, SentParams } from './chatPayloads'
import type { Transaction } from './transaction'

export interface ChatUser {
  /** 1 for the signed-in user, 2 for the assistant. */
  _id: 1 | 2
  name: string
  /** An address for a person, a picture of the app for the assistant. */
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
  /** A translation key or plain text; it is translated when it is drawn. */
  text: string
  /** A restored cache gives times back as ISO 8601 texts. */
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

/** What the user wrote, or sent by a card's button, which may add what it stands for. */
interface UserMessage extends MessageBase {
  type?: undefined
  payload?: { params?: SentParams }
}

/** What a card draws: the message's type picks the card, and with it the data that the card finds. */
type CardMessages = {
  [Type in keyof ChatPayloads]: MessageBase & { type: Type; payload?: ChatPayloads[Type] }
}

export type MessageOf<Type extends keyof ChatPayloads> = CardMessages[Type]

/** One message as the device keeps and draws it. */
export type ChatMessage = UserMessage | MessageOf<keyof ChatPayloads>

/** A conversation of several turns; each step names the kind of message that takes it further. */
export interface Conversation {
  name: MessageType
  /** The first message of its thread: what is said elsewhere does not take it further. */
  threadId?: string
  /** Absent when a card began the conversation only to tell which report is asked for. */
  steps?: ConversationStep[]
}

export interface ConversationStep {
  type: MessageType
  passed: boolean
}

/** The thread open in the chat. */
export interface ThreadParams {
  /** Its first message. */
  messageId: string
  isGlobal: boolean
}
