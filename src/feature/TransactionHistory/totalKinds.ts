/*
 * Describes how each kind of total is shown: which amount it reads, with which icon, colour and
 * label. Four kinds are exported by themselves, and a lookup table maps each group report type to
 * its own kind. Two of the table's entries are built from the exported ones, so a change to those
 * shows in both places.
 */
import { COLORS } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'
import type { TranslationKey } from '@/core/translation/keys'
import type { GroupReportType } from '@/core/types/report'
import type { TransactionPage } from '@/data/transaction/serverTransaction'

/** The totals of the listed transactions. A local ledger has only expenses and incomes. */
export type HistoryTotals = Partial<
  Pick<
    TransactionPage,
    | 'totalExpense'
    | 'totalIncome'
    | 'totalDebt'
    | 'totalReceivable'
    | 'totalPaidBy'
    | 'totalPaidFor'
    | 'totalSend'
    | 'totalReceived'
  >
>

export interface TotalKind {
  /**
   * Names the field to read, not the value. Each field of HistoryTotals is optional, so the amount
   * found under it can be undefined.
   */
  amount: keyof HistoryTotals
  icon: IconName
  color: string
  /**
   * A translation key, which has to be translated before it is shown.
   */
  label: TranslationKey
}

const { INFO50, WARNING50, DANGER50, SUCCESS50 } = COLORS

/**
 * The group report's expense entry reads the same amount but is written out separately, with
 * another icon and label. Changes here do not reach it.
 */
export const EXPENSE_TOTAL: TotalKind = {
  amount: 'totalExpense',
  icon: 'expense',
  color: DANGER50,
  label: 'transactionHistory.totalExpense',
}

/**
 * No group report type maps to this kind.
 */
export const INCOME_TOTAL: TotalKind = {
  amount: 'totalIncome',
  icon: 'financial',
  color: SUCCESS50,
  label: 'transactionHistory.totalIncome',
}

/**
 * The base of TOTAL_DEBT below, which replaces only the label. A new icon or colour here applies
 * there as well.
 */
export const DEBT_TOTAL: TotalKind = {
  amount: 'totalDebt',
  icon: 'debt',
  color: INFO50,
  label: 'transactionHistory.totalDebt',
}

/**
 * Shared with TOTAL_RECEIVABLE in the same way, again with only the label replaced.
 */
export const RECEIVABLE_TOTAL: TotalKind = {
  amount: 'totalReceivable',
  icon: 'receivable',
  color: WARNING50,
  label: 'transactionHistory.totalReceivable',
}

/** If the history was opened from a total in a group's report, only this total is shown. */
export const GROUP_REPORT_TOTALS: Record<GroupReportType, TotalKind> = {
  TOTAL_DEBT: { ...DEBT_TOTAL, label: 'reportType.debt' },
  TOTAL_RECEIVABLE: { ...RECEIVABLE_TOTAL, label: 'reportType.receivable' },
  TOTAL_EXPENSE: {
    amount: 'totalExpense',
    icon: 'debt',
    color: DANGER50,
    label: 'reportType.expense',
  },
  TOTAL_PAID_BY_YOU: {
    amount: 'totalPaidBy',
    icon: 'expense',
    color: WARNING50,
    label: 'reportType.paidByYou',
  },
  TOTAL_OTHER_PAID_FOR_YOU: {
    amount: 'totalPaidFor',
    icon: 'coins-fill',
    color: INFO50,
    label: 'reportType.paidOther',
  },
  TOTAL_MONEY_SENT: {
    amount: 'totalSend',
    icon: 'exchange-fill',
    color: WARNING50,
    label: 'reportType.moneySent',
  },
  TOTAL_MONEY_RECEIVED: {
    amount: 'totalReceived',
    icon: 'receive-from',
    color: INFO50,
    label: 'reportType.moneyReceived',
  },
}
