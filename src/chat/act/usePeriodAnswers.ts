import { commonParams } from '@/chat/reply/messageResponse'
import { SYSTEM_REPLY, toMessage } from '@/chat/reply/systemReply'
import { getNetworkState } from '@/core/platform/network'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import { boundToTimestamp } from '@/core/utils/date'
import type { ReplyRequest } from './ChatAnalyzer'
import { endConversation } from './endConversation'
import type { GroupReport } from './periods'
import { usePeriodData } from './usePeriodData'

const LISTS = {
  LIST_TRANSACTION_SELECT_PERIOD: {
    messageType: 'LIST_TRANSACTION',
    transactionTitle: 'chat.transactionHistory',
    transactionType: 'BOTH',
  },
  LIST_EXPENSE_SELECT_PERIOD: {
    messageType: 'LIST_EXPENSE',
    transactionTitle: 'chat.expenseHistory',
    transactionType: 'EXPENSE',
  },
  LIST_INCOME_SELECT_PERIOD: {
    messageType: 'LIST_INCOME',
    transactionTitle: 'chat.incomeHistory',
    transactionType: 'INCOME',
  },
  LIST_SEND_MONEY_SELECT_PERIOD: {
    messageType: 'LIST_SEND_MONEY',
    transactionTitle: 'chat.sentMoneyHistory',
    transactionType: 'SEND_MONEY',
  },
} as const

/** In place of a report without figures, which would say that there is no money. */
const noReport = (): ChatMessage => ({
  ...commonParams(),
  text: getNetworkState().isConnected ? 'toast.internal' : 'toast.noInternetConnection',
})

/** The answers to a chosen period, with which a conversation ends. */
export function usePeriodAnswers() {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { getTransactions, getReportTransactions } = usePeriodData()

  return {
    async answerWithList(
      question: keyof typeof LISTS,
      { period, chatHistoryId, conversation }: ReplyRequest,
    ): Promise<ChatMessage[]> {
      endConversation(chatHistoryId)
      if (!period) return []
      const { messageType, transactionTitle, transactionType: type } = LISTS[question]
      const transactionType = isGroup && type === 'EXPENSE' ? 'GROUP_EXPENSE' : type
      // The user then chooses what is to be changed or deleted.
      const action = ['UPDATE', 'DELETE'].find((name) => name === conversation?.name)
      const message = toMessage(SYSTEM_REPLY[messageType], {
        period,
        transactionTitle: action ? 'chat.allTransaction' : transactionTitle,
        transactionType,
        transactionGroups: await getTransactions(period, transactionType, chatHistoryId),
        messageType,
      })
      return [action ? { ...message, action } : message]
    },

    async answerWithReport(
      type: 'REPORT_TRANSACTIONS' | GroupReport,
      { period, reportPeriod, chatHistoryId }: ReplyRequest,
    ): Promise<ChatMessage[]> {
      endConversation(chatHistoryId)
      if (!period) return []
      const report = await getReportTransactions(period)
      if (!report) return [noReport()]
      const timeFilter = {
        name: period.label,
        code: period.key,
        from: boundToTimestamp(period.from),
        to: boundToTimestamp(period.to),
      }
      return [
        toMessage(
          { ...SYSTEM_REPLY.REPORT_TRANSACTIONS, type },
          {
            period,
            chatLabel: 'chat.report',
            reportType: reportPeriod?.label,
            transactionReport: { transactionReport: { ...report.transactionReport, timeFilter } },
            messageType: type,
          },
        ),
      ]
    },
  }
}
