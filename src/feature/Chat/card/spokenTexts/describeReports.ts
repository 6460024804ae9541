/*
 * Turns report cards into spoken phrases: a heading followed by formatted totals. The personal
 * report reads its totals by type from the payload, while the group report leaves the calculation
 * to `getGroupTotal` and adds a phrase per member.
 */
import { getGroupTotal } from '@/data/report/getGroupTotal'
import { convertChatPeriod } from '@/feature/Chat/card/convertChatPeriod'
import { GROUP_REPORT_TYPES } from '@/feature/Chat/card/GroupReport/groupReportTypes'
import { GROUP_TOTAL_STYLES } from '@/feature/shared/GroupReport/groupTotalStyles'
import type { SpokenTextBuilder } from './SpokenTexts'

export const describeReport: SpokenTextBuilder<'report'> = ({ payload }, { t, formatAmount }) => {
  const report = payload?.transactionReport?.transactionReport
  // A type without an entry, or a missing report, gives 0, so the two lines are spoken even for an
  // empty period.
  const getTotal = (type: 'EXPENSE' | 'INCOME') =>
    formatAmount(report?.amountsByType?.find((entry) => entry.type === type)?.totalAmount ?? 0)
  return [
    t('chat.report'),
    t(convertChatPeriod(payload?.period ?? report?.timeFilter).label),
    `${t('report.expense')} ${getTotal('EXPENSE')}`,
    `${t('report.income')} ${getTotal('INCOME')}`,
  ]
}

export const describeGroupReport: SpokenTextBuilder<'groupReport'> = (
  { type, payload },
  { userId, t, formatAmount },
) => {
  // The message type decides which kind of total is calculated and which label goes with it.
  const kind = GROUP_REPORT_TYPES[type]
  // The empty object lets the total be calculated when the payload has no report.
  const report = payload?.transactionReport?.transactionReport ?? {}
  const { totalAmount, members } = getGroupTotal(report, kind, userId)
  return [
    t('chat.report'),
    `${t(GROUP_TOTAL_STYLES[kind].label)} ${formatAmount(totalAmount)}`,
    ...members.map(
      ({ userProfileName, amount }) => `${userProfileName ?? ''} ${formatAmount(amount)}`,
    ),
  ]
}
