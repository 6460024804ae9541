/*
 * Turns the message of a group report into the total, the texts and the three press actions of its
 * card. The message type selects the kind of total, and the message's period becomes a date range
 * that both the texts and the filters use, so the opened screen covers the same dates as the card.
 * Each action builds its filters first and then navigates inside a callback given to leaveChat.
 */
import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { GroupReportType } from '@/core/types/report'
import type { FilterMember, JumpFilter } from '@/core/types/transaction'
import { readGroupTotal } from '@/data/report/readGroupTotal'
import { DEFAULT_VIEW } from '@/data/transaction/transactionView'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { readChatPeriod } from '@/feature/Chat/card/readChatPeriod'
import { useLeaveChat } from '@/feature/Chat/card/useLeaveChat'
import { writePeriod } from '@/feature/Chat/card/writePeriod'
import { writeJump, writeMemberJump, writeTotalJump } from '@/feature/shared/GroupReport/groupJumps'
import { useGroupPeople } from '@/feature/shared/GroupReport/useGroupPeople'
import { GROUP_REPORTS } from './groupReports'

const CHAT_PARAMS = { isChat: true, isFromChatReport: true }

/** Provides the total of a group report, and the actions of its card. */
export function useGroupReport({ message }: CardProps<'groupReport'>) {
  const translation = useTranslate()
  const { t, tText, i18n } = translation
  const leaveChat = useLeaveChat()
  const { you, others } = useGroupPeople()

  const { period, transactionReport } = message.payload ?? {}
  const type = GROUP_REPORTS[message.type]
  // A message without a report is read as an empty object. The user's own id is passed along with
  // the kind of total.
  const total = readGroupTotal(transactionReport?.transactionReport ?? {}, type, you.userId)
  const dateRange = readChatPeriod(period)
  // The range comes after the spread, so it replaces any range in the default view.
  const reportView = { ...DEFAULT_VIEW, dateRange }

  /** Debts and receivables are current balances. Their reports have a title instead of a period. */
  const isBalance = type === 'TOTAL_DEBT' || type === 'TOTAL_RECEIVABLE'
  // An empty label falls through to the name, and if both are missing the heading ends without a
  // report name.
  const reportName = isBalance ? tText(period?.label || period?.name || '') : t(dateRange.label)

  const openHistory = (filters: JumpFilter, groupReportType?: GroupReportType) =>
    leaveChat(
      () =>
        navigate(HOME_STACK.TRANSACTION_HISTORY, {
          chatScreenParams: { filters, groupReportType },
          ...CHAT_PARAMS,
        }),
      300,
    )

  return {
    type,
    total,
    heading: `${t('messagesReply.thisIsReport')} ${reportName.toLocaleLowerCase(i18n.language)}`,
    periodLabelText: isBalance ? undefined : writePeriod(dateRange, translation),

    goToTransactionHistoryTotalReport() {
      const memberIds = total.members.map(({ _id }) => _id)
      // The type is passed on with the filters here, whereas the press on a member sends filters
      // alone.
      openHistory(writeTotalJump(type, reportView, { you, others, involved: memberIds }), type)
    },

    // The first argument is ignored, since the message has already fixed the type.
    gotoTransactionHistoryMemberReport: (_: GroupReportType, member: FilterMember) =>
      openHistory(writeMemberJump(type, reportView, member)),

    // The report screen receives the type as groupTotalReportChat, not as groupReportType.
    goToGroupReportFromChat: () =>
      leaveChat(() =>
        navigate(HOME_STACK.REPORT, {
          chatScreenParams: { filters: writeJump(reportView), groupTotalReportChat: type },
          ...CHAT_PARAMS,
        }),
      ),
  }
}
