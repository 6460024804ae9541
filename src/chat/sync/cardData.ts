/*
 * Builds the payloads that chat cards take from a server record that has already been split into a
 * ReadRecord. The builders copy what they need from its content, its first text and its parsed
 * details, and add the message type where the card's payload has one. Lists from the record first
 * lose their null and non-object items, and fields stored as JSON text go through parseRecord or
 * parseList. Apart from the check whether the assistant can read, the results depend just on the
 * arguments, so the builders can run in any order.
 */
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import type { MessageType } from '@/core/constants/messageTypes'
import { hasWeights } from '@/core/reading/learnedWeights'
import type { FragmentOf } from '@/core/server/graphql'
import { toRecord } from '@/core/server/toRecord'
import { isTextOf } from '@/core/translation/isTextOf'
import type { LabelKey, TranslationKey } from '@/core/translation/keys'
import type { ProfileType } from '@/core/types/accountProfile'
import type { ChatSender } from '@/core/types/chat'
import type { ChatMember, ChatPayloads, EditIntent } from '@/core/types/chatPayloads'
import type { BudgetJar } from '@/core/types/jar'
import type { TransactionReport } from '@/core/types/report'
import type { Transaction, TransactionEdit } from '@/core/types/transaction'
import { parseStringToJson } from '@/core/utils/json'
import type { ChatRecord, ChatRecordContent } from '@/data/chat/chatRecord'
import type { CHAT_TRANSACTION } from '@/data/chat/documents'
import type { FormatDate } from './formatDeactivateProfileMessage'

// What the cards find in a message that comes from the server.

/** A record of the server, with the parts of it that most cards ask for. */
export interface ReadRecord {
  /**
   * memberNoticeData takes the sender's name from here instead of from senderInfo.
   */
  record: ChatRecord
  content: ChatRecordContent
  /** Often more exact than the type of the message. */
  messageType: MessageType
  senderInfo: ChatSender
  /** The first text: somebody's words, or a sentence of the server's. */
  said: string
  /** What the second text holds. */
  details: Record<string, unknown> | null
  /** Of the selected profile. */
  profileType?: ProfileType
  formatDate: FormatDate
}

/**
 * Accepts a missing list as well as empty items, so callers can pass the result of optional
 * chaining without a check of their own.
 */
type Given<Item> = readonly (Item | null | undefined)[] | null | undefined

/** The server's schema leaves every field open, and a list may hold anything. */
const listOf = <Item extends object>(list: Given<Item>): Item[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'object' && item !== null) : []

/** What only the detail of a transaction tells, and what the device itself notes on a card. */
type NotOnCards =
  'isGroup' | 'isNoLongerInvolvedUser' | 'editHistory' | 'isDisabled' | 'isChangedType'

/**
 * Leaves the omitted fields out of the type argument of toRecord, so the conversion does not claim
 * that a card's transaction carries them. An absent or null transactionEdit is allowed.
 */
interface CardTransaction extends Omit<Transaction, NotOnCards | 'transactionEdit'> {
  transactionEdit?: Omit<TransactionEdit, 'isUserDeactivated'> | null
}

/**
 * A missing list is treated as an empty one. Single transactions can therefore be wrapped by the
 * caller: [undefined] becomes an empty list, not a list with a hole.
 */
export const transactionsOf = (list: Given<FragmentOf<typeof CHAT_TRANSACTION>>): Transaction[] =>
  toRecord<CardTransaction[]>(listOf(list))

/**
 * Text that is not a string gives null without being parsed. The cast is not checked at run time:
 * the parsed value can also be an array, and parseList relies on that.
 */
export const parseRecord = (text: unknown) =>
  typeof text === 'string' ? (parseStringToJson(text) as Record<string, unknown> | null) : null

/**
 * Keeps "no list" apart from "empty list". If the text parses to [{"a":1}, null, 3], the result is
 * [{"a":1}]; if it parses to [], the result is []; if it parses to a single object, the result is
 * null.
 */
const parseList = <Item extends object>(text: unknown): Item[] | null => {
  const list = parseRecord(text)
  return Array.isArray(list) ? listOf<Item>(list) : null
}

/**
 * Missing details or a missing _id give an empty string, never the word "undefined". A numeric id
 * such as 7 becomes "7".
 */
const transactionId = ({ details }: ReadRecord) => String(details?._id ?? '')

/**
 * The details are passed on as the period without a check of their shape, and they stay null if
 * the record had none.
 */
export const periodData = ({ details, messageType }: ReadRecord): ChatPayloads['selectPeriod'] => ({
  messageType,
  reportPeriod: details as ChatPayloads['selectPeriod']['reportPeriod'],
})

/** Returns why a question asks for the period of a transaction. Earlier releases stored only its text. */
export function readEditIntent({ details, said }: ReadRecord): EditIntent | undefined {
  // A stored intent wins over the text. Just these two exact values count, so a value such as
  // "update" falls through to the comparison of the text.
  if (details?.intent === 'UPDATE' || details?.intent === 'DELETE') return details.intent
  return isTextOf('chat.periodEdit', said) ? 'UPDATE' : undefined
}

/**
 * The caller chooses the type and the title, because the record's list does not supply them here.
 */
export const listData = (
  { content, messageType }: ReadRecord,
  transactionType: ChatPayloads['transactionList']['transactionType'],
  transactionTitle: TranslationKey,
): ChatPayloads['transactionList'] => {
  const list = content.transactionList
  // The filtered transactions must come after the spread, or the raw list would replace them.
  // Without a list the spread adds nothing, and the groups are { transactions: [] }.
  return {
    transactionType,
    transactionTitle,
    transactionGroups: { ...list, transactions: transactionsOf(list?.transactions) },
    messageType,
    period: list?.timeFilter,
  }
}

/**
 * A new transaction has no earlier state, so oldValue is empty. If the record lacks the
 * transaction, newValue is empty too.
 */
export const additionData = ({
  content,
  messageType,
}: ReadRecord): ChatPayloads['transaction'] => ({
  chatLabel: '',
  newValue: transactionsOf([content.editedTransaction]),
  oldValue: [],
  disableAction: content.disableAction,
  messageType,
})

/**
 * The id comes from the details and not from either transaction, so it is available even if both
 * are missing.
 */
export const changeData = (read: ReadRecord, chatLabel: LabelKey): ChatPayloads['transaction'] => ({
  chatLabel,
  transactionId: transactionId(read),
  newValue: transactionsOf([read.content.editedTransaction]),
  oldValue: transactionsOf([read.content.previousTransaction]),
  disableAction: read.content.disableAction,
  messageType: read.messageType,
})

/**
 * The breakdowns arrive as JSON text and are parsed one by one, so a field without text becomes
 * null while the others keep their values. The expense goes through parseRecord because it is one
 * object, not a list. The period of the card comes from the transaction list, while the report
 * keeps its own timeFilter.
 */
export function reportData({ content, messageType }: ReadRecord): ChatPayloads['report'] {
  const report = content.transactionReport
  return {
    period: content.transactionList?.timeFilter,
    chatLabel: 'chat.report',
    transactionReport: {
      transactionReport: {
        from: report?.from,
        to: report?.to,
        currency: report?.currency,
        timeFilter: report?.timeFilter,
        amountsByType: parseList(report?.amountsByType),
        amountsByCategory: parseList(report?.amountsByCategory),
        reportFilter: parseList(report?.reportFilter),
        expense: parseRecord(report?.expense) as TransactionReport['expense'],
        sendBy: parseList(report?.sendBy),
        received: parseList(report?.received),
        paidBy: parseList(report?.paidBy),
        paidFor: parseList(report?.paidFor),
      },
    },
    messageType,
  }
}

/** The rest of a member is worked out on the device. */
type AnsweredMember = Omit<ChatMember, 'relationShip' | 'color'>

export function membersData({
  content,
  messageType,
  said,
  details,
}: ReadRecord): ChatPayloads['splitBill'] {
  // Details replace the fallback as a whole: if they hold an amount but no description, the
  // description is not filled in from the text. Without details, a missing amount becomes 0, and
  // an analysis without a result gives an empty description.
  return {
    messageType,
    transactionParams: (details as { amount: number; description: string } | null) ?? {
      amount: content.amount ?? 0,
      // Until the assistant can read, the words stand as they were said.
      description: hasWeights() ? (TransactionAnalyzer.analyze(said)?.description ?? '') : said,
    },
    transactionMembers: toRecord<AnsweredMember[]>(listOf(content.transactionMembers)),
  }
}

/**
 * Here both values are JSON lists. profileNoticeData reads the same two fields but passes them on
 * unparsed.
 */
export const jarsData = ({ content, messageType }: ReadRecord): ChatPayloads['jarIncomeSplit'] => ({
  oldValue: parseList<BudgetJar>(content.previousInfo),
  newValue: parseList<BudgetJar>(content.editedInfo),
  messageType,
})

/**
 * Shared by invitations and member notices. The three fields are undefined if the record names no
 * profile.
 */
const profileData = ({ content: { accountProfile } }: ReadRecord) => ({
  profileId: accountProfile?._id,
  profileName: accountProfile?.name,
  profileType: accountProfile?.profileType as ChatPayloads['profileNotice']['profileType'],
})

/**
 * The sender is the name from senderInfo, whereas memberNoticeData uses the name on the record.
 * The two can differ, so they are not interchangeable.
 */
export const invitationData = (read: ReadRecord): ChatPayloads['invitation'] => ({
  ...profileData(read),
  sender: read.senderInfo.senderProfileName,
  receiver: read.content.actionTo?.name,
  receiverEmail: read.content.actionTo?.emailAddress,
  disableAction: read.content.disableAction,
})

export const memberNoticeData = (read: ReadRecord): ChatPayloads['profileNotice'] => ({
  ...profileData(read),
  transactionId: transactionId(read),
  sender: read.record.senderProfileName,
  receiver: read.content.actionTo?.name,
  receiverId: read.content.actionTo?._id,
  messageType: read.messageType,
})

export const profileNoticeData = ({
  content,
  messageType,
}: ReadRecord): ChatPayloads['profileNotice'] => ({
  oldValue: content.previousInfo,
  newValue: content.editedInfo,
  profileName: content.accountProfile?.name,
  messageType,
})

/**
 * The title is the record's own first text, unlike the title in listData, which is a translation
 * key.
 */
export const warningData = (read: ReadRecord): ChatPayloads['lowBudgetWarning'] => ({
  transactionId: transactionId(read),
  transactionTitle: read.said,
  messageType: read.messageType,
})
