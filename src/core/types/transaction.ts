export type TransactionType = 'INCOME' | 'EXPENSE' | 'SEND_MONEY' | 'GROUP_EXPENSE'

/** A member's role and share in a group transaction. */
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

/** The changes of one edit. An edit on the server can change several fields. */
export interface EditDetail {
  /** Partial, because edits from older versions of the app lack the newer fields. */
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

/** A transaction, in the same format for local and server profiles. */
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
  /** Marks outdated copies of a transaction in chat cards. Never saved with the transaction itself. */
  isDisabled?: boolean
  isChangedType?: boolean
  transactionEdit?: TransactionEdit | null
  /** Newest edit first. Only loaded for the detail screen. */
  editHistory?: TransactionEditHistory[] | null
}

/** The fields of a transaction that a list shows. */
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

/** The fields that the user cannot edit directly. */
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

/** The fields that users edit on separate pages of the form. */
type SeparateField = 'type' | 'category' | 'tags' | 'budgets' | 'splitFor' | 'recipient'

/**
 * The fields on the first page of the form, which the history shows as one edit. A new field of a transaction
 * belongs to them unless it is listed in `FixedField` or `SeparateField`.
 */
export type EditedInfo = Required<Omit<Transaction, FixedField | SeparateField>>

/**
 * Identifies a section of the transaction list by its day, week or month. All fields are null if the list is
 * not grouped.
 */
export interface SectionId {
  /** "YYYY-MM-DD". */
  date: string | null
  /** The ISO week. `year` is then the year of this week, which can differ from the calendar year. */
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

/** A member in a filter. Pins and the server store only the id. */
export interface FilterMember {
  userId: string
  userName: string
}

export interface TransactionFilterEntry<Code = string> {
  type: TransactionFilterType
  codes: Code[]
  /** The start and end of a "custom" period. Other screens may also set them for a named period. */
  from?: string | number | null
  to?: string | number | null
}

/**
 * The filter of a transaction list. Pins store one entry for each type, in the order of `FILTER_TRANSACTION`.
 * An entry without codes has no effect, just like a missing entry.
 */
export type TransactionFilter<Code = string> = TransactionFilterEntry<Code>[]

/**
 * The filter with which the chat or another screen opens a list or report. Its members may include their names.
 */
export type JumpFilter = TransactionFilter<string | FilterMember>

export interface TransactionSort {
  /** One of `SORT_BY`. */
  sortBy: number
  /** One of `ORDER_BY`. */
  orderBy: number
  /** One of `GROUP_BY`; null for a plain list. */
  groupBy: number | null
}
