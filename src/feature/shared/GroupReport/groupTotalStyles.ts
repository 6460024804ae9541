/*
 * Maps each report type to the translation keys and the colour with which `GroupReport` draws its
 * header. Because the table is a `Record` over the type, a new report type does not compile until
 * it has an entry.
 */
import { COLORS } from '@/core/constants'
import type { TranslationKey } from '@/core/translation/keys'
import type { GroupReportType } from '@/core/types/report'

interface TotalStyle {
  label: TranslationKey
  /**
   * Shown in brackets below the label; without it that line is left out.
   */
  description?: TranslationKey
  color: string
}

const { INFO50, WARNING50, DANGER50 } = COLORS

/** The texts and the colour of each total in a group's report. */
export const GROUP_TOTAL_STYLES: Record<GroupReportType, TotalStyle> = {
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
