import type { MessageType } from '@/core/constants/messageTypes'
import type { TranslationKey } from '@/core/translation/keys'
import type { ProfileType, SharedMember } from './accountProfile'
import type { BudgetJar } from './jar'
import type { TransactionReport } from './report'
import type { Transaction, TransactionType } from './transaction'

/** A period in a chat message. The app sets `key` and `label`, the server sets `code` and `name`. */
export interface ChatPeriod {
  key?: string
  label?: string
  code?: string | null
  name?: string | null
  from?: string | number | Date | null
  to?: string | number | Date | null
}

interface Payload {
  /** The type for which the card was created. It can be more specific than the message's type. */
  messageType?: MessageType
  disableAction?: boolean | null
}

/** A type of group report. */
export interface ReportKind {
  label: TranslationKey
  key: string
}

/** Parameters of a message that a card sends when the user presses one of its buttons. */
export interface CardMessageParams {
  /** Whether the text of the message is the name of a member whom the user has selected. */
  isUserProfileName?: boolean
  /** Whether the card has already done what the text asks for. The assistant must not do it again. */
  isDoneByCard?: boolean
  /** The selected group report. The text of the message is its period. */
  period?: ReportKind
  /** The id of the user's previous message. With it, "No, 3.40" can correct the payment from that message. */
  previousId?: string
}

export type EditIntent = 'UPDATE' | 'DELETE'

interface PeriodPayload extends Payload {
  reportPeriod?: ReportKind | null
  /**
   * Whether the user wants to edit or delete a transaction of the period. Undefined if the user only wants a
   * list.
   */
  intent?: EditIntent
}

interface ListPayload extends Payload {
  period?: ChatPeriod | null
  transactionTitle: TranslationKey
  transactionType: TransactionType | 'BOTH'
  /** Undefined if the list could not be loaded. */
  transactionGroups?: {
    transactions: Transaction[]
    /** The total number of transactions on the device. The message contains only the first ones. */
    count?: number
    totalIncome?: number | null
    totalExpense?: number | null
    currency?: string | null
    timeFilter?: ChatPeriod | null
    /** The ids of the members whose transactions are listed. */
    paidBy?: (string | null)[] | null
    paidFor?: (string | null)[] | null
    sentTo?: (string | null)[] | null
    receivedFrom?: (string | null)[] | null
  }
}

interface ReportPayload extends Payload {
  period?: ChatPeriod | null
  chatLabel?: TranslationKey
  /** Undefined if the report could not be loaded. */
  transactionReport?: { transactionReport: TransactionReport & { timeFilter?: ChatPeriod | null } }
  reportType?: TranslationKey
}

interface TutorialPayload extends Payload {
  transactionType: 'INCOME' | 'EXPENSE' | 'TUTORIAL_SEND_MONEY'
  tutorialTitle: TranslationKey
  tutorialExample: TranslationKey
}

/** A transaction that was added, edited or deleted. */
interface TransactionPayload extends Payload {
  chatLabel?: TranslationKey | ''
  transactionId?: string
  transactionType?: TransactionType
  newValue: Transaction[]
  oldValue?: Transaction[]
}

/** A member who shares an expense or receives money. */
export interface ChatMember extends SharedMember {
  amount?: number | string | null
  isSelected?: boolean | null
}

/** A shared expense or a transfer that the user described in a message. */
export interface SharedPayment {
  amount: number | string
  description: string
  /**
   * The main currency of the profile unless the message names another one. Cards from older versions have none.
   */
  currency?: string
  /** The day on which a shared expense was paid, if the message names it. */
  date?: number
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
  /** The names of the member who made the change and of the member whom it affects. */
  sender?: string | null
  receiver?: string | null
}

interface InvitationPayload extends ProfilePayload {
  receiverEmail?: string | null
}

/** A notice about a change in a shared profile. */
interface NoticePayload extends ProfilePayload {
  transactionId?: string
  receiverId?: string | null
  /** The profile's name, picture or currency before the change. */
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
  /** The text of the warning, written by the server. */
  transactionTitle?: string
}

/** The message for a user who is no longer a member of a shared profile. */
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

/** The data of each kind of card. */
export interface ChatPayloads {
  text: Payload
  formerMember: FormerMemberPayload
  /** A text about several transactions that were added at once. */
  multipleTransactions: ManyTransactionsPayload
  /** A text about an edited transaction. */
  editSummary: TransactionPayload

  transaction: TransactionPayload
  moneySent: Partial<TransactionPayload>

  help: Payload
  tutorial: TutorialPayload
  splitBill: MembersPayload
  selectRecipient: MembersPayload
  selectPeriod: PeriodPayload

  transactionList: ListPayload
  report: ReportPayload
  selectGroupReport: Payload
  groupReport: ReportPayload

  lowBudgetWarning: JarWarningPayload
  jarAmounts: JarsPayload
  jarIncomeSplit: JarsPayload
  jarWarnings: JarsPayload

  inviteMember: Payload
  invitation: InvitationPayload
  profileNotice: NoticePayload
  newAppVersion: NewVersionPayload
  newTutorial: NewTutorialPayload
}
