/*
 * Derives what a group report card shows and does from one message. The payload is optional at
 * each level, so the hook falls back to an empty report and an empty name. The converted period
 * feeds the label, the heading and the filters, which keeps the card and the screens it opens on
 * the same dates. The actions differ in their filters and target screen, but all of them navigate
 * through openFromChat.
 */
import { navigate } from '@/core/navigation/navigationRef'
import { HOME_STACK } from '@/core/navigation/routes'
import { useTranslate } from '@/core/translation/useTranslate'
import type { GroupReportType } from '@/core/types/report'
import type { FilterMember, JumpFilter } from '@/core/types/transaction'
import { getGroupTotal } from '@/data/report/getGroupTotal'
import { DEFAULT_VIEW } from '@/data/transaction/transactionView'
import type { CardProps } from '@/feature/Chat/card/CardProps'
import { convertChatPeriod } from '@/feature/Chat/card/convertChatPeriod'
import { formatPeriod } from '@/feature/Chat/card/formatPeriod'
import { useOpenScreenFromChat } from '@/feature/Chat/card/useOpenScreenFromChat'
import {
  createGroupTotalFilter,
  createMemberShareFilter,
  createReportFilter,
} from '@/feature/shared/GroupReport/groupReportFilters'
import { useGroupMembers } from '@/feature/shared/GroupReport/useGroupMembers'
import { GROUP_REPORT_TYPES } from './groupReportTypes'

/**
 * Both target screens get these flags beside chatScreenParams, not inside it.
 */
const CHAT_PARAMS = { isChat: true, isFromChatReport: true }

/** Returns the data and the actions of a card with a group report. */
export function useGroupReportCard({ message }: CardProps<'groupReport'>) {
  const translation = useTranslate()
  const { t, tText, i18n } = translation
  const openFromChat = useOpenScreenFromChat()
  const { you, others } = useGroupMembers()

  const { period, transactionReport } = message.payload ?? {}
  const type = GROUP_REPORT_TYPES[message.type]
  // The type must be known first, because it decides which total is taken from the report.
  const total = getGroupTotal(transactionReport?.transactionReport ?? {}, type, you.userId)
  const dateRange = convertChatPeriod(period)
  const reportView = { ...DEFAULT_VIEW, dateRange }

  /** Debts and receivables are current balances. Their reports have a name instead of dates. */
  const isBalance = type === 'TOTAL_DEBT' || type === 'TOTAL_RECEIVABLE'
  // A balance uses the message's own label or name, while other reports translate the label of the
  // converted range, such as "Last month".
  const reportName = isBalance ? tText(period?.label || period?.name || '') : t(dateRange.label)

  // Shared by the presses on the total and on a member. Without a second argument, groupReportType
  // stays undefined.
  const openHistory = (filters: JumpFilter, groupReportType?: GroupReportType) =>
    openFromChat(
      () =>
        navigate(HOME_STACK.TRANSACTION_HISTORY, {
          chatScreenParams: { filters, groupReportType },
          ...CHAT_PARAMS,
        }),
      300,
    )

  // The name is lowercased by the rules of the current language because it continues a sentence:
  // "This is report" and "Last month" give "This is report last month".
  return {
    type,
    total,
    heading: `${t('messagesReply.thisIsReport')} ${reportName.toLocaleLowerCase(i18n.language)}`,
    periodLabelText: isBalance ? undefined : formatPeriod(dateRange, translation),

    goToTransactionHistoryTotalReport() {
      // The filter for the total needs the ids of the members listed in the report, besides the
      // user and the other group members.
      const memberIds = total.members.map(({ _id }) => _id)
      openHistory(
        createGroupTotalFilter(type, reportView, { you, others, involved: memberIds }),
        type,
      )
    },

    // Only the pressed member matters here; the type in the first argument is skipped.
    gotoTransactionHistoryMemberReport: (_: GroupReportType, member: FilterMember) =>
      openHistory(createMemberShareFilter(type, reportView, member)),

    goToGroupReportFromChat: () =>
      openFromChat(() =>
        navigate(HOME_STACK.REPORT, {
          chatScreenParams: { filters: createReportFilter(reportView), groupTotalReportChat: type },
          ...CHAT_PARAMS,
        }),
      ),
  }
}
