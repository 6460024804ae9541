/*
 * Loads the transactions or the report of a period for the selected profile. `isPaidRole` chooses
 * the source: paid roles ask the server, and others read the ledger on the device. Both server
 * paths catch a failure, show it as a toast and resolve to `undefined`, so a caller must check for
 * that before it builds a reply. The profile, members and currency come from the store at render
 * time, and callers pass only the period, with a type and thread for lists.
 */
import { convertToTransactions } from '@/chat/sync/cardPayloads'
import type { PeriodKey } from '@/core/constants/dateRanges'
import { hasEverJoined } from '@/core/constants/memberStates'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getGroupMembers,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import type { ChatPayloads, ChatPeriod } from '@/core/types/chatPayloads'
import { getTimeZoneOffset, toPeriodTimestamp } from '@/core/utils/date'
import { useMutationGetChatListTransactions } from '@/data/chat/useChatAPI'
import { useMutationGetReportTransactionsAPI } from '@/data/report/useMutationGetReportTransactionsAPI'
import { useReportAPI } from '@/data/report/useReportAPI'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useLocalTransactionList } from './useLocalTransactionList'

type ListCard = ChatPayloads['transactionList']

/** A message contains at most 20 transactions. Its card links to the full list. */
const FIRST_PAGE = { page: 1, limit: 20 }

/**
 * Returns functions that load the list of transactions or the report for a period. They resolve to `undefined` if the
 * request fails.
 */
export function useLoadListsAndReports() {
  const { isPaidRole } = useRole()
  const { showToastError } = useCommonFunction()
  const userId = useAppSelector(getUserInfo)?._id
  const profile = useAppSelector(getSelectedAccountProfile)
  const members = useAppSelector(getGroupMembers)
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const accountProfileId = String(profile?._id)
  const isGroup = profile?.profileType === 'GROUP'

  const { loadList } = useLocalTransactionList()
  const { getTransactionsReportFromRealm } = useReportAPI()
  const { mutateAsync: requestList } = useMutationGetChatListTransactions()
  const { mutateAsync: requestReport } = useMutationGetReportTransactionsAPI()

  /** Requests a list from the server. The server also adds the list to the thread. */
  async function requestServerList(
    period: ChatPeriod,
    type: ListCard['transactionType'],
    chatHistoryId: string,
  ) {
    // Members who have never joined are left out of the filters below.
    const memberIds = members
      .filter(({ state }) => hasEverJoined(state))
      .map((member) => member.userId)
    const otherIds = memberIds.filter((id) => String(id) !== String(userId))
    // A bill can involve the user, but a transfer needs someone else. With the members 'an',
    // 'binh' and 'chi' and the user 'an', `GROUP_EXPENSE` sends all three as payers and
    // beneficiaries, and `SEND_MONEY` sends 'binh' and 'chi' as senders and recipients. For other
    // types, all four lists are empty.
    const payers = type === 'GROUP_EXPENSE' ? memberIds : []
    const partners = type === 'SEND_MONEY' ? otherIds : []
    // `BOTH` exists only on this side, so it is sent as `null` instead of a type.
    const { chatListTransaction } = await requestList({
      params: {
        currency,
        accountProfileId,
        type: type === 'BOTH' ? null : type,
        paidBy: payers,
        paidFor: payers,
        sentTo: partners,
        receivedFrom: partners,
        timeFilter: {
          code: period.key,
          name: period.label,
          from: toPeriodTimestamp(period.from),
          to: toPeriodTimestamp(period.to),
        },
        chatHistoryId,
      },
      pagination: FIRST_PAGE,
      isGroup,
    })
    // Each level of the answer may be missing. The result is then still an object, so callers can
    // tell an answer without a list from a failed request.
    const list = chatListTransaction?.payload?.[0]?.transactionList
    // The converted transactions must come after the spread, or the server's raw ones would
    // replace them.
    return { ...list, transactions: convertToTransactions(list?.transactions) }
  }

  return {
    async getTransactions(
      period: ChatPeriod,
      type: ListCard['transactionType'],
      chatHistoryId: string,
    ): Promise<ListCard['transactionGroups']> {
      // This call is outside the `try`, so an error from the local ledger reaches the caller and
      // shows no toast here.
      if (!isPaidRole) return loadList(period, type)
      try {
        // The `await` is needed: without it, the promise would leave the `try` before it settles,
        // and a rejection would skip the `catch`.
        return await requestServerList(period, type, chatHistoryId)
      } catch (error) {
        reportFailure('getTransactions.analyzer', error, showToastError)
        return undefined
      }
    },

    async getReportTransactions(period: ChatPeriod) {
      const { from, to } = period
      if (!isPaidRole) {
        // The local report takes the period's limits as they are, whereas the server needs them
        // converted by `toPeriodTimestamp`.
        return getTransactionsReportFromRealm({
          expenseTypes: [],
          incomeTypes: [],
          tags: [],
          fromTo: { from, to, key: period.key as PeriodKey },
        })
      }
      try {
        // The filter names no categories, tags or members, so the period is what narrows the
        // report. The time zone offset goes along because the server cannot know the device's
        // local time. As above, `await` keeps a rejection inside the `try`.
        return await requestReport({
          params: {
            isGroup,
            filter: {
              accountProfileId,
              from: toPeriodTimestamp(from),
              to: toPeriodTimestamp(to),
              expense: null,
              income: null,
              tags: null,
              showDeletedTransaction: false,
              showNoLongerInvolved: false,
              paidBy: [],
              paidFor: [],
              sentTo: [],
              receivedFrom: [],
            },
            currency,
            utcOffset: getTimeZoneOffset(),
          },
        })
      } catch (error) {
        reportFailure('getReportTransactions', error, showToastError)
        return undefined
      }
    },
  }
}
