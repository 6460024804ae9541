/*
 * Builds what is heard of the personal report and of the group reports. Both start with the same
 * title and then give totals, which the group version follows with the amounts of members.
 */
import { readGroupTotal } from '@/data/report/readGroupTotal'
import { GROUP_REPORTS } from '@/feature/Chat/card/GroupReport/groupReports'
import { readChatPeriod } from '@/feature/Chat/card/readChatPeriod'
import { TOTAL_LOOKS } from '@/feature/shared/GroupReport/totalLooks'
import type { Say } from './Say'

export const sayReport: Say<'report'> = ({ payload }, { t, formatAmount }) => {
  const report = payload?.transactionReport?.transactionReport
  // A type without an entry in the report is told as 0.
  const getTotal = (type: 'EXPENSE' | 'INCOME') =>
    formatAmount(report?.amountsByType?.find((entry) => entry.type === type)?.totalAmount ?? 0)
  // The period in the payload takes precedence over the report's own filter.
  return [
    t('chat.report'),
    t(readChatPeriod(payload?.period ?? report?.timeFilter).label),
    `${t('report.expense')} ${getTotal('EXPENSE')}`,
    `${t('report.income')} ${getTotal('INCOME')}`,
  ]
}

export const sayGroupReport: Say<'groupReport'> = (
  { type, payload },
  { userId, t, formatAmount },
) => {
  const kind = GROUP_REPORTS[type]
  const report = payload?.transactionReport?.transactionReport ?? {}
  // The kind decides which total is read, and the same kind picks the label below, so the two have
  // to stay in step.
  const { totalAmount, members } = readGroupTotal(report, kind, userId)
  return [
    t('chat.report'),
    `${t(TOTAL_LOOKS[kind].label)} ${formatAmount(totalAmount)}`,
    ...members.map(
      ({ userProfileName, amount }) => `${userProfileName ?? ''} ${formatAmount(amount)}`,
    ),
  ]
}
