import type { MessagePart } from '@/chat/understand/intents'
import type { overrideMessageType } from '@/chat/understand/overrideMessageType'
import type { MessageType } from '@/core/constants/messageTypes'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import type { ChatPeriod, ReportKind, SharedPayment } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'

/** Types of replies that contain a report about a group, such as its debts. */
export type GroupReportReplyType =
  | 'REPORT_DEBT'
  | 'REPORT_RECEIVABLE'
  | 'REPORT_EXPENSE'
  | 'REPORT_PAID_BY_YOU'
  | 'REPORT_OTHER_PAID_FOR_YOU'
  | 'REPORT_SEND_MONEY'
  | 'REPORT_MONEY_RECEIVED'

/** The type of a reply. It is either the intent of the user's message or the next step of a conversation. */
export type ReplyType =
  | Exclude<ReturnType<typeof overrideMessageType>, ''>
  | GroupReportReplyType
  | Exclude<Extract<MessageType, `${string}_SELECT_PERIOD`>, 'REPORT_INCOME_SELECT_PERIOD'>
  | 'ADD_MULTIPLE_TRANSACTION'
  | 'INPUT_MONEY'
  | 'SELECT_RECIPIENT_SEND_MONEY'

/** Where and when the user sent a message. */
export interface MessageContext {
  /** The id of the thread's first message. */
  chatHistoryId: string
  messageId: string
  /** When the user sent the message. This can be days ago if the device was offline. */
  sentAt: ChatMessage['createdAt']
  /** The thread's conversation when the message was sent. It may have ended since. */
  conversation: Conversation | null
}

export interface ReplyRequest extends MessageContext {
  type: ReplyType
  period?: ChatPeriod
  /** The transaction that was just recorded. */
  transaction?: Transaction
  multipleTransaction?: Transaction[]
  transactionParams?: SharedPayment
  /** The id of the member who received a transfer, if the message names one. */
  recipientId?: string | null
  /** The group report that the user selected on a card. */
  reportPeriod?: ReportKind
}

/** Functions that analyze a message and carry out its requests. Get them from `useChatAnalyzer`. */
export interface ChatAnalyzer {
  /**
   * Splits a message into parts, such as two payments, and finds the intents of each. The last part comes first.
   * Returns null if the analysis fails.
   */
  analyzer(message: { text: string }): MessagePart[] | null

  /**
   * Records the payment in a part of a message, and shows an error if this fails. `position` is the payment's index
   * in the message.
   */
  transactionAnalyzer(
    text: string,
    type: 'EXPENSE' | 'INCOME',
    turn: MessageContext,
    position: number,
  ): Promise<Transaction | undefined>

  /** Returns the period that a text names, such as "last week", and the type of the reply. */
  getPeriodByMessageType(
    type: ReplyType,
    text: string,
    conversation: Conversation | null,
  ): [ChatPeriod, ReplyType]

  /** Creates the assistant's reply, which is usually one message. Also starts, continues and ends conversations. */
  getSystemMessage(request: ReplyRequest): Promise<ChatMessage[]>
}
