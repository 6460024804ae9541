/*
 * Turns a selected period into the reply that closes a conversation. The question picks the row of
 * LIST_REPLIES for a list, while a report gets its type from the caller. The conversation is ended
 * first, then the data is loaded, and a load without a result marks the message as failed through
 * the shared store. Callers receive an array in both cases, with one reply or with none.
 */
import { createReply, SYSTEM_REPLY } from '@/chat/reply/systemReply'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { markProcessingFailed } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import { toPeriodTimestamp } from '@/core/utils/date'
import type { GroupReportReplyType, ReplyRequest } from './ChatAnalyzer'
import { endConversation } from './endConversation'
import { useLoadListsAndReports } from './useLoadListsAndReports'

/**
 * For example, LIST_INCOME_SELECT_PERIOD loads transactions of type INCOME and replies with
 * LIST_INCOME. The literal types that "as const" keeps let messageType index SYSTEM_REPLY, so a
 * new row needs a template there.
 */
const LIST_REPLIES = {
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

/**
 * Marks a message as failed, so that the user can send it again. Shows no error, because the failed request has
 * already shown one.
 */
function markAsFailed({ messageId }: ReplyRequest): ChatMessage[] {
  // The store is used directly because this function is not a hook and cannot call useDispatch.
  store.dispatch(markProcessingFailed(messageId))
  return []
}

/**
 * Returns functions that reply with a list or a report after the user has selected a period. They also end the
 * conversation.
 */
export function useReplyToPeriod() {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { getTransactions, getReportTransactions } = useLoadListsAndReports()

  return {
    async replyWithList(
      question: keyof typeof LIST_REPLIES,
      request: ReplyRequest,
    ): Promise<ChatMessage[]> {
      // The conversation is taken from the request, because its name is needed after the next line
      // has ended the running one.
      const { period, chatHistoryId, conversation } = request
      endConversation(chatHistoryId)
      if (!period) return []
      const { messageType, transactionTitle, transactionType: type } = LIST_REPLIES[question]
      // In a group, LIST_EXPENSE_SELECT_PERIOD starts as EXPENSE and is loaded as GROUP_EXPENSE,
      // while its messageType stays LIST_EXPENSE. Income keeps INCOME in a group too.
      const transactionType = isGroup && type === 'EXPENSE' ? 'GROUP_EXPENSE' : type
      const transactionGroups = await getTransactions(period, transactionType, chatHistoryId)
      if (!transactionGroups) return markAsFailed(request)
      // To edit or delete a transaction, the user selects it from the list.
      const action = ['UPDATE', 'DELETE'].find((name) => name === conversation?.name)
      // The payload carries the adjusted transactionType, so the card knows the type that was
      // really loaded.
      const message = createReply(SYSTEM_REPLY[messageType], {
        period,
        transactionTitle: action ? 'chat.allTransaction' : transactionTitle,
        transactionType,
        transactionGroups,
        messageType,
      })
      // Without an edit or a deletion, the action key is left out altogether, not set to
      // undefined.
      return [action ? { ...message, action } : message]
    },

    async replyWithReport(
      type: 'REPORT_TRANSACTIONS' | GroupReportReplyType,
      request: ReplyRequest,
    ): Promise<ChatMessage[]> {
      const { period, reportPeriod, chatHistoryId } = request
      endConversation(chatHistoryId)
      if (!period) return []
      // The request depends on the period alone. The report's type affects the reply, not what is
      // loaded here.
      const report = await getReportTransactions(period)
      if (!report) return markAsFailed(request)
      const timeFilter = {
        name: period.label,
        code: period.key,
        from: toPeriodTimestamp(period.from),
        to: toPeriodTimestamp(period.to),
      }
      // The spread copies the shared template before its type is replaced, so SYSTEM_REPLY itself
      // stays unchanged for later reports.
      return [
        createReply(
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
