export type GroupReportType =
  | 'TOTAL_DEBT'
  | 'TOTAL_RECEIVABLE'
  | 'TOTAL_EXPENSE'
  | 'TOTAL_PAID_BY_YOU'
  | 'TOTAL_OTHER_PAID_FOR_YOU'
  | 'TOTAL_MONEY_SENT'
  | 'TOTAL_MONEY_RECEIVED'

/**
 * The total of one day, week or month. Only one of `date`, `week` and `month` is set, and it is the same field
 * in the whole report.
 */
export interface AmountOfTime {
  date?: string | null
  /** The ISO week minus one, so the first week is 0. */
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
  /** The amount that the user owes the member. */
  debt: number
  /** The amount that the member owes the user. */
  receivable: number
}

/** A report, with all amounts in the same currency. Only group reports have the lists of members. */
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

/** A report as the server returns it. Local reports and chat messages use the same format. */
export interface WrappedReport {
  transactionReport: TransactionReport
}
