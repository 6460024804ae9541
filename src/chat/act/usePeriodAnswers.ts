/*
 * Answers a chosen period with one closing message, either a list of transactions or a report.
 * Both functions follow the same path: they end the conversation, stop if there is no period, load
 * the data and wrap it in a template from SYSTEM_REPLY. A failed load marks the message in the
 * outbox instead and yields an empty array. The conversation's name comes from the request, so it
 * can still shape the list after the conversation has ended.
 */
import { SYSTEM_REPLY, toMessage } from '@/chat/reply/systemReply'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { leaveUnanswered } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { boundToTimestamp } from '@/core/utils/date'
import type { GroupReport, ReplyRequest } from './ChatAnalyzer'
import { endConversation } from './endConversation'
import { usePeriodData } from './usePeriodData'

/**
 * The keys are the questions that asked for a period, and messageType is the reply that follows,
 * which must also be a key of SYSTEM_REPLY. Without "as const", the values would widen to string
 * and could no longer serve as that key.
 */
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

/** The user has been told of the failure, and can send the choice again. */
function giveUp({ messageId }: ReplyRequest): ChatMessage[] {
  store.dispatch(leaveUnanswered(messageId))
  return []
}

/** The answers to a chosen period, with which a conversation ends. */
export function usePeriodAnswers() {
  // With no selected profile this is false, so expenses are then loaded as for a single person.
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { getTransactions, getReportTransactions } = usePeriodData()

  return {
    async answerWithList(
      question: keyof typeof LISTS,
      request: ReplyRequest,
    ): Promise<ChatMessage[]> {
      const { period, chatHistoryId, conversation } = request
      // This runs before the first await, so the conversation is over even if the period is
      // missing or the load fails.
      endConversation(chatHistoryId)
      // A missing period gives no reply, but unlike a failed load it does not mark the message as
      // unanswered.
      if (!period) return []
      const { messageType, transactionTitle, transactionType: type } = LISTS[question]
      const transactionType = isGroup && type === 'EXPENSE' ? 'GROUP_EXPENSE' : type
      const transactionGroups = await getTransactions(period, transactionType, chatHistoryId)
      // A falsy result counts as a failure. A result object that holds no transactions still
      // becomes a card.
      if (!transactionGroups) return giveUp(request)
      // The user then chooses what is to be changed or deleted.
      const action = ['UPDATE', 'DELETE'].find((name) => name === conversation?.name)
      const message = toMessage(SYSTEM_REPLY[messageType], {
        period,
        transactionTitle: action ? 'chat.allTransaction' : transactionTitle,
        transactionType,
        transactionGroups,
        messageType,
      })
      return [action ? { ...message, action } : message]
    },

    async answerWithReport(
      type: 'REPORT_TRANSACTIONS' | GroupReport,
      request: ReplyRequest,
    ): Promise<ChatMessage[]> {
      const { period, reportPeriod, chatHistoryId } = request
      endConversation(chatHistoryId)
      if (!period) return []
      const report = await getReportTransactions(period)
      if (!report) return giveUp(request)
      // The bounds become timestamps here. This object is spread in last below, so it replaces a
      // timeFilter that the loaded report may already have.
      const timeFilter = {
        name: period.label,
        code: period.key,
        from: boundToTimestamp(period.from),
        to: boundToTimestamp(period.to),
      }
      // Group reports share the template of the ordinary report and differ by the replaced type.
      // Without a reportPeriod, reportType is undefined.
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
