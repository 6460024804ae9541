import type { MessageEntry } from '@/chat/understand/intents'
import type { overrideMessageType } from '@/chat/understand/overrideMessageType'
import type { MessageType } from '@/core/constants/messageTypes'
import type { ChatMessage, Conversation } from '@/core/types/chat'
import type { ChatPeriod, ReportKind, SharedPayment } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'

/** What a group can have a report of. */
export type GroupReport =
  | 'REPORT_DEBT'
  | 'REPORT_RECEIVABLE'
  | 'REPORT_EXPENSE'
  | 'REPORT_PAID_BY_YOU'
  | 'REPORT_OTHER_PAID_FOR_YOU'
  | 'REPORT_SEND_MONEY'
  | 'REPORT_MONEY_RECEIVED'

/** What is answered: an intent, or the turn that a message takes in a running conversation. */
export type ReplyType =
  | Exclude<ReturnType<typeof overrideMessageType>, ''>
  | GroupReport
  | Exclude<Extract<MessageType, `${string}_SELECT_PERIOD`>, 'REPORT_INCOME_SELECT_PERIOD'>
  | 'ADD_MULTIPLE_TRANSACTION'
  | 'INPUT_MONEY'
  | 'SELECT_RECIPIENT_SEND_MONEY'

/** Where a message was said. */
export interface Turn {
  /** The first message of its thread. */
  chatHistoryId: string
  messageId: string
  /** Without a connection it may be acted on days later. */
  saidAt: ChatMessage['createdAt']
  /** What ran there when the message was sent, whatever has become of it since. */
  conversation: Conversation | null
}

export interface ReplyRequest extends Turn {
  type: ReplyType
  period?: ChatPeriod
  /** Has just been recorded. */
  transaction?: Transaction
  multipleTransaction?: Transaction[]
  transactionParams?: SharedPayment
  /** Who got the money, if the message tells. */
  recipientId?: string | null
  /** The group report that was chosen on a card. */
  reportPeriod?: ReportKind
}

/**
 * What the processing of a message asks of the half that acts. `useChatAnalyzer` hands it out; what the
 * cards change has `useTransactionChanges`.
 */
export interface ChatAnalyzer {
  /** The last part of the message first; nothing when it could not be read. */
  analyzer(message: { text: string }): MessageEntry[] | null

  /**
   * Records one part of a message, or answers nothing: the user has been told why. The position is the
   * payment's among those of the message.
   */
  transactionAnalyzer(
    text: string,
    type: 'EXPENSE' | 'INCOME',
    turn: Turn,
    position: number,
  ): Promise<Transaction | undefined>

  /** The period that a text names, and what is to be answered. */
  getPeriodByMessageType(
    type: ReplyType,
    text: string,
    conversation: Conversation | null,
  ): [ChatPeriod, ReplyType]

  /** The assistant's answer, mostly one message. It also begins, advances and ends the conversation. */
  getSystemMessage(request: ReplyRequest): Promise<ChatMessage[]>
}
