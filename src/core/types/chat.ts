import type { Transaction } from '@/core/types/transaction'

export interface ChatUser {
  /** 1 for the signed-in user, 2 for the assistant. */
  _id: 1 | 2
  name: string
  avatar: string | number
}

export interface ChatSender {
  userId?: string | null
  senderId?: string | null
  senderProfileName?: string | null
  receiverId?: string | null
}

/** One message as the device keeps and draws it. */
export interface ChatMessage {
  _id: string
  /** A translation key or plain text; it is translated when it is drawn. */
  text: string
  /** A restored cache gives times back as ISO 8601 texts. */
  createdAt: string | number | Date
  user: ChatUser
  /** A `MESSAGE_TYPE` value: it picks the card. Absent on what the user typed. */
  type?: string
  /** The card's data; each kind of card reads its own fields. */
  payload?: ChatPayload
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

export interface ChatPayload {
  transactionGroups?: { transactions: Transaction[]; [field: string]: unknown }
  newValue?: Transaction[] | unknown
  transactionId?: string
  disableAction?: boolean
  [field: string]: unknown
}
