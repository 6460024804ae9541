import type { GroupReport } from '@/chat/act/periods'
import DeviceScale from '@/core/constants/deviceScale'
import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { GroupReportType } from '@/core/types/report'
import type { FilterMember, JumpFilter } from '@/core/types/transaction'
import { readGroupTotal } from '@/data/report/readGroupTotal'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { DEFAULT_VIEW } from '@/data/transaction/transactionView'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { readChatPeriod } from '@/feature/Chat/card/readChatPeriod'
import { writeJump, writeMemberJump, writeTotalJump } from '@/feature/shared/GroupReport/groupJumps'
import { useGroupPeople } from '@/feature/shared/GroupReport/useGroupPeople'
import { GROUP_REPORTS } from './groupReports'

/** The chat is seen to leave before the screen behind it changes. */
const LEAVING_TIME = 300

const FROM_CHAT = { isChat: true, isFromChatReport: true }

/** One of a group's totals, and where the card leads. */
export function useGroupReport({ message }: CardProps<GroupReport>) {
  const { t, tText, dateFormatter, i18n } = useTranslate()
  const { closeChatScreen, delay } = useCommonFunction()
  const { you, others } = useGroupPeople()

  const { period, transactionReport } = message.payload ?? {}
  const type = GROUP_REPORTS[message.type]
  const total = readGroupTotal(transactionReport?.transactionReport ?? {}, type, you.userId)
  const dateRange = readChatPeriod(period)
  const view = { ...DEFAULT_VIEW, dateRange }

  /** What is owed is owed now: such a report has a name in place of a period. */
  const isBalance = type === 'TOTAL_DEBT' || type === 'TOTAL_RECEIVABLE'
  const subject = isBalance ? tText(period?.label || period?.name || '') : t(dateRange.label)

  function writePeriod() {
    const { key, startDate, endDate } = dateRange
    const isDay = key === 'today' || key === 'yesterday'
    const dates = (isDay ? [startDate] : [startDate, endDate]).filter(Boolean)
    const written = dates.map((date) => dateFormatter(date, 'date')).join(' - ')
    return written ? `${t(dateRange.label)} (${written})` : t(dateRange.label)
  }

  /** On a tablet the chat stays open beside the screen. */
  const leaveChat = (open: () => void) => (DeviceScale.isTablet() ? open() : closeChatScreen(open))

  const openHistory = (filters: JumpFilter, groupReportType?: GroupReportType) =>
    leaveChat(() =>
      delay(
        () =>
          navigate(HOME_STACK.TRANSACTION_HISTORY, {
            chatScreenParams: { filters, groupReportType },
            ...FROM_CHAT,
          }),
        LEAVING_TIME,
      ),
    )

  return {
    type,
    total,
    heading: `${t('messagesReply.thisIsReport')} ${subject.toLocaleLowerCase(i18n.language)}`,
    periodLabelText: isBalance ? '' : writePeriod(),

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
