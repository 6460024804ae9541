/*
 * Holds a label, an optional description and a colour for each type of group total. The texts are
 * translation keys, so they have to be translated before they are shown.
 */
import { COLORS } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import type { GroupReportType } from '@/core/types/report'

interface TotalLook {
  label: TranslationKey
  description?: TranslationKey
  /**
   * Not unique to a total: INFO50, for example, marks debts, payments by others and received
   * money. The label is what identifies a total.
   */
  color: string
}

const { INFO50, WARNING50, DANGER50 } = COLORS

/** How a group's totals are named and told apart. */
export const TOTAL_LOOKS: Record<GroupReportType, TotalLook> = {
  TOTAL_DEBT: {
    label: 'report.totalDebt',
    description: 'report.totalDebtDesc',
    color: INFO50,
  },
  TOTAL_RECEIVABLE: {
    label: 'report.totalReceivable',
    description: 'report.totalReceivableDesc',
    color: WARNING50,
  },
  TOTAL_EXPENSE: { label: 'report.totalExpense', color: DANGER50 },
  TOTAL_PAID_BY_YOU: { label: 'report.totalPaidYouLabel', color: WARNING50 },
  TOTAL_OTHER_PAID_FOR_YOU: { label: 'report.totalPaidOtherLabel', color: INFO50 },
  TOTAL_MONEY_SENT: { label: 'report.totalMoneySent', color: WARNING50 },
  TOTAL_MONEY_RECEIVED: { label: 'report.totalMoneyReceived', color: INFO50 },
}
