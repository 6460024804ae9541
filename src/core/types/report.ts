export type GroupReportType =
  | 'TOTAL_DEBT'
  | 'TOTAL_RECEIVABLE'
  | 'TOTAL_EXPENSE'
  | 'TOTAL_PAID_BY_YOU'
  | 'TOTAL_OTHER_PAID_FOR_YOU'
  | 'TOTAL_MONEY_SENT'
  | 'TOTAL_MONEY_RECEIVED'

/** One of `date`, `week` and `month` is set; every entry of one report has the same one. */
export interface AmountOfTime {
  date?: string | null
  /** The ISO week less one: the first is 0. */
  week?: number | null
  month?: number | null
  year: number | string
  amount: number
}

export interface AmountOfType {
  type: 'EXPENSE' | 'INCOME'
  totalAmount: number
  amountsByTime: AmountOfTime[]
}

export interface AmountOfCategory {
  type: 'EXPENSE' | 'INCOME'
  category: string
  amount: number
}

interface ReportMember {
  _id: string
  userProfileName?: string | null
  userProfileAvatar?: string | null
}

export interface AmountOfMember extends ReportMember {
  amount: number
}

interface BalanceOfMember extends ReportMember {
  /** What the user owes the member. */
  debt: number
  /** What the member owes the user. */
  receivable: number
}

/** All amounts are in one currency. What concerns members stands only in a group's report. */
export interface TransactionReport {
  from?: number | null
  to?: number | null
  currency?: string | null
  amountsByType?: AmountOfType[] | null
  amountsByCategory?: AmountOfCategory[] | null
  expense?: { totalAmount: number } | null
  sendBy?: AmountOfMember[] | null
  received?: AmountOfMember[] | null
  paidBy?: AmountOfMember[] | null
  paidFor?: AmountOfMember[] | null
  reportFilter?: BalanceOfMember[] | null
}

/** The form in which the server answers, the device hands its own report over, and the chat keeps both. */
export interface WrappedReport {
  transactionReport: TransactionReport
}
