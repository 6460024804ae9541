import type { GroupReportReplyType } from '@/chat/act/ChatAnalyzer'
import type { GroupReportType } from '@/core/types/report'

/** Maps each type of reply to the total that its report shows. */
export const GROUP_REPORT_TYPES: Record<GroupReportReplyType, GroupReportType> = {
  REPORT_DEBT: 'TOTAL_DEBT',
  REPORT_RECEIVABLE: 'TOTAL_RECEIVABLE',
  REPORT_EXPENSE: 'TOTAL_EXPENSE',
  REPORT_PAID_BY_YOU: 'TOTAL_PAID_BY_YOU',
  REPORT_OTHER_PAID_FOR_YOU: 'TOTAL_OTHER_PAID_FOR_YOU',
  REPORT_SEND_MONEY: 'TOTAL_MONEY_SENT',
  REPORT_MONEY_RECEIVED: 'TOTAL_MONEY_RECEIVED',
}
