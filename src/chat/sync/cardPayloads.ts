import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { isModelLoaded } from '@/core/analysis/loadModel'
import type { MessageType } from '@/core/constants/messageTypes'
import { castToRecord } from '@/core/server/castToRecord'
import type { FragmentOf } from '@/core/server/graphql'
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
import type { DateFormatter } from './formatDeactivateProfileMessage'

// These functions convert records from the server to the payloads of chat cards.

/** A server record, together with parsed values that most cards need. */
export interface ParsedRecord {
  record: ChatRecord
  content: ChatRecordContent
  /** The type of the record, which can be more specific than the type of the message. */
  messageType: MessageType
  senderInfo: ChatSender
  /** The first text of the record, written by a user or by the server. */
  text: string
  /** The parsed JSON of the second text. */
  details: Record<string, unknown> | null
  /** The type of the selected profile. */
  profileType?: ProfileType
  formatDate: DateFormatter
}

type NullableList<Item> = readonly (Item | null | undefined)[] | null | undefined

/** Removes items that are not objects, because the server's schema does not guarantee the type of the items. */
const filterObjects = <Item extends object>(list: NullableList<Item>): Item[] =>
  Array.isArray(list) ? list.filter((item) => typeof item === 'object' && item !== null) : []

/** Transaction fields that chat records do not contain. */
type MissingField =
  'isGroup' | 'isNoLongerInvolvedUser' | 'editHistory' | 'isDisabled' | 'isChangedType'

interface CardTransaction extends Omit<Transaction, MissingField | 'transactionEdit'> {
  transactionEdit?: Omit<TransactionEdit, 'isUserDeactivated'> | null
}

export const convertToTransactions = (
  transactionRecords: NullableList<FragmentOf<typeof CHAT_TRANSACTION>>,
): Transaction[] => castToRecord<CardTransaction[]>(filterObjects(transactionRecords))

export const parseJsonObject = (text: unknown) =>
  typeof text === 'string' ? (parseStringToJson(text) as Record<string, unknown> | null) : null

const parseList = <Item extends object>(text: unknown): Item[] | null => {
  const list = parseJsonObject(text)
  return Array.isArray(list) ? filterObjects<Item>(list) : null
}

const getTransactionId = ({ details }: ParsedRecord) => String(details?._id ?? '')

export const createPeriodPayload = ({
  details,
  messageType,
}: ParsedRecord): ChatPayloads['selectPeriod'] => ({
  messageType,
  reportPeriod: details as ChatPayloads['selectPeriod']['reportPeriod'],
})

/** The question for the period of a transaction as earlier releases wrote it, without storing an intent. */
const EARLIER_EDIT_QUESTIONS = [
  'Which period is the transaction in?',
  'Giao dịch thuộc khoảng thời gian nào?',
]

/**
 * If a record asks for the period of a transaction, returns whether the user wants to edit or delete the transaction.
 * Records from earlier releases do not contain this, so the function returns `UPDATE` for them.
 */
export function getRecordEditIntent({ details, text }: ParsedRecord): EditIntent | undefined {
  if (details?.intent === 'UPDATE' || details?.intent === 'DELETE') return details.intent
  return EARLIER_EDIT_QUESTIONS.includes(text) ? 'UPDATE' : undefined
}

export const createListPayload = (
  { content, messageType }: ParsedRecord,
  transactionType: ChatPayloads['transactionList']['transactionType'],
  transactionTitle: TranslationKey,
): ChatPayloads['transactionList'] => {
  const list = content.transactionList
  return {
    transactionType,
    transactionTitle,
    transactionGroups: { ...list, transactions: convertToTransactions(list?.transactions) },
    messageType,
    period: list?.timeFilter,
  }
}

export const createAdditionPayload = ({
  content,
  messageType,
}: ParsedRecord): ChatPayloads['transaction'] => ({
  chatLabel: '',
  newValue: convertToTransactions([content.editedTransaction]),
  oldValue: [],
  disableAction: content.disableAction,
  messageType,
})

export const createChangePayload = (
  parsed: ParsedRecord,
  chatLabel: LabelKey,
): ChatPayloads['transaction'] => ({
  chatLabel,
  transactionId: getTransactionId(parsed),
  newValue: convertToTransactions([parsed.content.editedTransaction]),
  oldValue: convertToTransactions([parsed.content.previousTransaction]),
  disableAction: parsed.content.disableAction,
  messageType: parsed.messageType,
})

export function createReportPayload({
  content,
  messageType,
}: ParsedRecord): ChatPayloads['report'] {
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
        expense: parseJsonObject(report?.expense) as TransactionReport['expense'],
        sendBy: parseList(report?.sendBy),
        received: parseList(report?.received),
        paidBy: parseList(report?.paidBy),
        paidFor: parseList(report?.paidFor),
      },
    },
    messageType,
  }
}

/** A member as the server sends it, without the fields that the app calculates. */
type ServerMember = Omit<ChatMember, 'relationShip' | 'color'>

export function createSplitBillPayload({
  content,
  messageType,
  text,
  details,
}: ParsedRecord): ChatPayloads['splitBill'] {
  return {
    messageType,
    transactionParams: (details as { amount: number; description: string } | null) ?? {
      amount: content.amount ?? 0,
      // While the model is still loading, use the whole text as the description.
      description: isModelLoaded() ? (TransactionAnalyzer.analyze(text)?.description ?? '') : text,
    },
    transactionMembers: castToRecord<ServerMember[]>(filterObjects(content.transactionMembers)),
  }
}

export const createJarsPayload = ({
  content,
  messageType,
}: ParsedRecord): ChatPayloads['jarIncomeSplit'] => ({
  oldValue: parseList<BudgetJar>(content.previousInfo),
  newValue: parseList<BudgetJar>(content.editedInfo),
  messageType,
})

const getProfileData = ({ content: { accountProfile } }: ParsedRecord) => ({
  profileId: accountProfile?._id,
  profileName: accountProfile?.name,
  profileType: accountProfile?.profileType as ChatPayloads['profileNotice']['profileType'],
})

export const createInvitationPayload = (parsed: ParsedRecord): ChatPayloads['invitation'] => ({
  ...getProfileData(parsed),
  sender: parsed.senderInfo.senderProfileName,
  receiver: parsed.content.actionTo?.name,
  receiverEmail: parsed.content.actionTo?.emailAddress,
  disableAction: parsed.content.disableAction,
})

export const createMemberNoticePayload = (parsed: ParsedRecord): ChatPayloads['profileNotice'] => ({
  ...getProfileData(parsed),
  transactionId: getTransactionId(parsed),
  sender: parsed.record.senderProfileName,
  receiver: parsed.content.actionTo?.name,
  receiverId: parsed.content.actionTo?._id,
  messageType: parsed.messageType,
})

export const createProfileNoticePayload = ({
  content,
  messageType,
}: ParsedRecord): ChatPayloads['profileNotice'] => ({
  oldValue: content.previousInfo,
  newValue: content.editedInfo,
  profileName: content.accountProfile?.name,
  messageType,
})

export const createWarningPayload = (parsed: ParsedRecord): ChatPayloads['lowBudgetWarning'] => ({
  transactionId: getTransactionId(parsed),
  transactionTitle: parsed.text,
  messageType: parsed.messageType,
})
