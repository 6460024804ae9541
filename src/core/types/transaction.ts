export type TransactionType = 'INCOME' | 'EXPENSE' | 'SEND_MONEY' | 'GROUP_EXPENSE'

/** One member's part of a shared transaction. */
export interface TransactionMember {
  memberId: string
  memberAvatar?: string | null
  amount?: number | null
  userProfileName?: string | null
}

export interface JarShare {
  type: string
  amount: number
}

export interface TransactionEdit {
  type: string
  userId?: string | null
  userProfileName?: string | null
  isUserDeactivated?: boolean | null
  createdAt?: string | number | null
}

interface Change<Value> {
  before?: Value | null
  after?: Value | null
}

/** What one edit changed. On the server a single edit may have changed several of these. */
export interface EditDetail {
  /** An old edit lacks what is newer. */
  info?: Change<Partial<EditedInfo>> | null
  category?: Change<string> | null
  tags?: { before?: string[] | null; added?: string[] | null; removed?: string[] | null } | null
  transactionType?: Change<string> | null
  jarBudgeting?: ({ type: string } & Change<Pick<EditedInfo, 'amount' | 'currency'>>)[] | null
  splitFor?: Change<TransactionMember[]> | null
  paidBy?: Change<TransactionMember> | null
  sendBy?: Change<TransactionMember> | null
  recipient?: Change<TransactionMember> | null
}

export interface TransactionEditHistory {
  transactionId: string
  type: string
  userId?: string | null
  userProfileName?: string | null
  createdAt: string | number
  editDetail?: EditDetail | null
}

/** One money movement, in the one shape that screens read for local and server records. */
export interface Transaction {
  _id: string
  amount: number
  currency: string
  description: string
  date: string | number
  category: string
  tags: string[]
  type: TransactionType
  accountProfileId?: string
  userId?: string | null
  isDeleted?: boolean | null
  createdAt?: string | number | null
  isGroup?: boolean | null
  budgets?: JarShare[] | null
  splitFor?: TransactionMember[] | null
  paidBy?: TransactionMember | null
  sendBy?: TransactionMember | null
  recipient?: TransactionMember | null
  isNoLongerInvolvedUser?: boolean | null
  disableAction?: boolean | null
  /** Marks that the device itself puts on copies inside chat cards. */
  isDisabled?: boolean
  isChangedType?: boolean
  transactionEdit?: TransactionEdit | null
  /** Newest first; only a detail has it. */
  editHistory?: TransactionEditHistory[] | null
}

/** What the row of a list shows of a transaction. */
export interface TransactionRow
  extends Pick<
    Transaction,
    | '_id'
    | 'amount'
    | 'currency'
    | 'description'
    | 'date'
    | 'type'
    | 'category'
    | 'isDeleted'
    | 'isNoLongerInvolvedUser'
    | 'splitFor'
    | 'paidBy'
    | 'sendBy'
    | 'recipient'
  > {
  transactionEdit?: Omit<TransactionEdit, 'userId'> | null
}

/** What a change leaves as it is, and what only follows from one. */
type FixedField =
  | '_id'
  | 'accountProfileId'
  | 'userId'
  | 'createdAt'
  | 'isDeleted'
  | 'isGroup'
  | 'isNoLongerInvolvedUser'
  | 'disableAction'
  | 'isDisabled'
  | 'isChangedType'
  | 'paidBy'
  | 'sendBy'
  | 'transactionEdit'
  | 'editHistory'

/** What is changed by itself, on a page of its own. */
type OwnPage = 'type' | 'category' | 'tags' | 'budgets' | 'splitFor' | 'recipient'

/**
 * What is changed together, on the form's first page, and stands together in the history. So does a new
 * field of a transaction, unless it is named above.
 */
export type EditedInfo = Required<Omit<Transaction, FixedField | OwnPage>>

/** The day, the week and its year, or the month and its year; all null in a list without sections. */
export interface SectionId {
  /** "YYYY-MM-DD". */
  date: string | null
  /** The ISO week, with the year that it belongs to. */
  week: number | null
  /** 1 to 12. */
  month: number | null
  year: number | null
}

export interface TransactionSection<Row = TransactionRow> {
  groupId: SectionId
  totalIncome: number
  totalExpense: number
  transactions: readonly Row[]
}

export type TransactionFilterType =
  | 'date-range'
  | 'income'
  | 'expense'
  | 'tags'
  | 'search-query'
  | 'show-deleted-transactions'
  | 'show-no-longer-involved'
  | 'paid-by'
  | 'paid-for'
  | 'sent-to'
  | 'received-from'

/** A member as screens hold one; pins and the server keep the id alone. */
export interface FilterMember {
  userId: string
  userName: string
}

export interface TransactionFilterEntry<Code = string> {
  type: TransactionFilterType
  codes: Code[]
  /** The bounds of a "custom" period. What leads to a screen may give them with any other as well. */
  from?: string | number | null
  to?: string | number | null
}

/**
 * What a list of transactions is narrowed down to. Pins store all eleven entries in the order of
 * `FILTER_TRANSACTION`; an entry that is missing stands for one without codes.
 */
export type TransactionFilter<Code = string> = TransactionFilterEntry<Code>[]

/** A filter that leads to a screen, from the chat or from another one: it may also name its members. */
export type JumpFilter = TransactionFilter<string | FilterMember>

export interface TransactionSort {
  /** One of `SORT_BY`. */
  sortBy: number
  /** One of `ORDER_BY`. */
  orderBy: number
  /** One of `GROUP_BY`; null for a plain list. */
  groupBy: number | null
}
