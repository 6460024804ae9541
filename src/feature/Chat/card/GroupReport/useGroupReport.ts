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

const FROM_CHAT = { isChat: true, isFromChatReport: true }

/** One of a group's totals, and where the card leads. */
export function useGroupReport({ message }: CardProps<'groupReport'>) {
  const translation = useTranslate()
  const { t, tText, i18n } = translation
  const leaveChat = useLeaveChat()
  const { you, others } = useGroupPeople()

  const { period, transactionReport } = message.payload ?? {}
  const type = GROUP_REPORTS[message.type]
  const total = readGroupTotal(transactionReport?.transactionReport ?? {}, type, you.userId)
  const dateRange = readChatPeriod(period)
  const view = { ...DEFAULT_VIEW, dateRange }

  /** What is owed is owed now: such a report has a name in place of a period. */
  const isBalance = type === 'TOTAL_DEBT' || type === 'TOTAL_RECEIVABLE'
  const subject = isBalance ? tText(period?.label || period?.name || '') : t(dateRange.label)

  const openHistory = (filters: JumpFilter, groupReportType?: GroupReportType) =>
    leaveChat(
      () =>
        navigate(HOME_STACK.TRANSACTION_HISTORY, {
          chatScreenParams: { filters, groupReportType },
          ...FROM_CHAT,
        }),
      300,
    )

  return {
    type,
    total,
    heading: `${t('messagesReply.thisIsReport')} ${subject.toLocaleLowerCase(i18n.language)}`,
    periodLabelText: isBalance ? undefined : writePeriod(dateRange, translation),

    goToTransactionHistoryTotalReport() {
      const involved = total.members.map(({ _id }) => _id)
      openHistory(writeTotalJump(type, view, { you, others, involved }), type)
    },

    gotoTransactionHistoryMemberReport: (_: GroupReportType, member: FilterMember) =>
      openHistory(writeMemberJump(type, view, member)),

    goToGroupReportFromChat: () =>
      leaveChat(() =>
        navigate(HOME_STACK.REPORT, {
          chatScreenParams: { filters: writeJump(view), groupTotalReportChat: type },
          ...FROM_CHAT,
        }),
      ),
  }
}
