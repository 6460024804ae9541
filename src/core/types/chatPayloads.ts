import type { MessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType, SharedMember } from './accountProfile'
import type { BudgetJar } from './jar'
import type { TransactionReport } from './report'
import type { Transaction, TransactionType } from './transaction'

/** The device names a period by `key` and `label`, a record of the server by `code` and `name`. */
export interface ChatPeriod {
  key?: string
  label?: string
  code?: string | null
  name?: string | null
  from?: string | number | Date | null
  to?: string | number | Date | null
}

interface Payload {
  /** What the card was made for: often more exact than the message's type. */
  messageType?: MessageType
  disableAction?: boolean | null
}

/** One of the reports of a group. */
export interface ReportKind {
  label: TranslationKey
  key: string
}

/** What a card adds to the text that it sends in the user's name. */
export interface SentParams {
  /** The text is the name of the member whom the user has chosen. */
  isUserProfileName?: boolean
  /** The card itself does what the text says. */
  isDoneByCard?: boolean
  /** The group report whose period the text names. */
  period?: ReportKind
}

interface PeriodPayload extends Payload {
  reportPeriod?: ReportKind | null
}

interface ListPayload extends Payload {
  period?: ChatPeriod | null
  transactionTitle: TranslationKey
  transactionType: TransactionType | 'BOTH'
  /** Missing when the list could not be loaded. */
  transactionGroups?: {
    transactions: Transaction[]
    /** How many the device has: the message holds the first of them. */
    count?: number
    totalIncome?: number | null
    totalExpense?: number | null
    currency?: string | null
    timeFilter?: ChatPeriod | null
    /** The members that a group's list was asked for with, by id. */
    paidBy?: (string | null)[] | null
    paidFor?: (string | null)[] | null
    sentTo?: (string | null)[] | null
    receivedFrom?: (string | null)[] | null
  }
}

interface ReportPayload extends Payload {
  period?: ChatPeriod | null
  chatLabel?: TranslationKey
  /** Missing when the report could not be loaded. */
  transactionReport?: { transactionReport: TransactionReport & { timeFilter?: ChatPeriod | null } }
  reportType?: TranslationKey
}

interface TutorialPayload extends Payload {
  transactionType: 'INCOME' | 'EXPENSE' | 'TUTORIAL_SEND_MONEY'
  tutorialTitle: TranslationKey
  tutorialExample: TranslationKey
}

/** A transaction that was added, changed or deleted. */
interface TransactionPayload extends Payload {
  chatLabel?: TranslationKey | ''
  transactionId?: string
  transactionType?: TransactionType
  newValue: Transaction[]
  oldValue?: Transaction[]
}

/** Whom an expense is shared with, or who gets the money. */
export interface ChatMember extends SharedMember {
  amount?: number | string | null
  isSelected?: boolean | null
}

/** What a group shares or a member sends, as the message said it. */
export interface SharedPayment {
  amount: number | string
  description: string
  /** The profile's main one when the message names none; older cards lack it. */
  currency?: string
}

interface MembersPayload extends Payload {
  transactionType?: TransactionType
  transactionParams: SharedPayment
  transactionMembers: ChatMember[]
}

interface ProfilePayload extends Payload {
  profileId?: string | null
  profileName?: string | null
  profileType?: ProfileType | null
  /** Who acted, and whom it concerns. */
  sender?: string | null
  receiver?: string | null
}

interface InvitationPayload extends ProfilePayload {
  receiverEmail?: string | null
}

/** Something that happened in a shared profile. */
interface NoticePayload extends ProfilePayload {
  transactionId?: string
  receiverId?: string | null
  /** A profile's name, picture or currency before and after. */
  oldValue?: string | null
  newValue?: string | null
}

interface JarsPayload extends Payload {
  oldValue?: BudgetJar[] | null
  newValue?: BudgetJar[] | null
}

interface ManyTransactionsPayload extends Payload {
  transactionGroups: { transactions: Transaction[] }
}

interface JarWarningPayload extends Payload {
  transactionId?: string
  /** A sentence of the server's. */
  transactionTitle?: string
}

/** What somebody is told who has left a shared profile. */
interface FormerMemberPayload extends Payload {
  chatLabel: string
  isChatDeactivatedProfile: boolean
  isNotShowButton: boolean
}

interface NewVersionPayload extends Payload {
  appVersionNotification?: { newVersion: string } | null
}

interface NewTutorialPayload extends Payload {
  tutorialNotification?: { id: string } | null
}

type PeriodQuestion = 'PERIOD' | Extract<MessageType, `${string}_SELECT_PERIOD`>

type TransactionList = 'LIST_TRANSACTION' | 'LIST_EXPENSE' | 'LIST_INCOME' | 'LIST_SEND_MONEY'

type Report =
  | 'REPORT_TRANSACTIONS'
  | 'REPORT_DEBT'
  | 'REPORT_RECEIVABLE'
  | 'REPORT_EXPENSE'
  | 'REPORT_PAID_BY_YOU'
  | 'REPORT_OTHER_PAID_FOR_YOU'
  | 'REPORT_SEND_MONEY'
  | 'REPORT_MONEY_RECEIVED'

type Tutorial = 'TUTORIAL_ADD_INCOME' | 'TUTORIAL_ADD_EXPENSE' | 'TUTORIAL_SEND_MONEY'

type TransactionChange =
  | 'ADD_INCOME'
  | 'ADD_EXPENSE'
  | 'EDIT_TRANSACTION'
  | 'EDIT_TRANSACTION_CATEGORY'
  | 'EDIT_TRANSACTION_TAGS'
  | 'DELETE_TRANSACTION'
  | 'ADD_TAGS'
  | 'CHANGE_CATEGORY'

type JarsChange =
  | 'CHANGE_JAR_BUDGET_MANAGEMENT_FAMILY_PROFILE'
  | 'CHANGE_INCOME_AUTO_SPLIT_FAMILY_PROFILE'
  | 'CHANGE_LOW_BUDGET_WARNING_FAMILY_PROFILE'

/** The kinds that such data comes with. */
type Of<Type extends MessageType, Data> = Record<Type, Data>

/**
 * What each kind of message carries for its card. A kind that is not here names an intent, a step or a
 * record of the server: no message can be of it.
 */
export interface ChatPayloads
  extends Of<
      'MISC' | 'TEXT' | 'HELP' | 'REPORT_TRANSACTION_SELECT_TYPE' | 'INVITE_MEMBER',
      Payload
    >,
    Of<PeriodQuestion, PeriodPayload>,
    Of<TransactionList, ListPayload>,
    Of<Report, ReportPayload>,
    Of<Tutorial, TutorialPayload>,
    Of<TransactionChange, TransactionPayload>,
    Of<'SEND_MONEY_SUCCESS', Partial<TransactionPayload>>,
    Of<'ADD_MULTIPLE_TRANSACTION', ManyTransactionsPayload>,
    Of<'SELECT_MEMBERS_SPLIT_BILL' | 'SELECT_RECIPIENT_SEND_MONEY', MembersPayload>,
    Of<JarsChange, JarsPayload>,
    Of<'LOW_BUDGET_WARNING', JarWarningPayload>,
    Of<'ADD_ACCOUNT_PROFILE_PARTNER', InvitationPayload>,
    Of<'TEXT_MESSAGE', NoticePayload>,
    Of<'USER_PROFILE_DEACTIVATED', FormerMemberPayload>,
    Of<'APP_VERSION_UPGRADE_NOTIFICATION', NewVersionPayload>,
    Of<'NEW_FEATURE_TUTORIAL_NOTIFICATION', NewTutorialPayload> {}
