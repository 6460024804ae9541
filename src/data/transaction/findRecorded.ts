import { toHundredths } from '@/core/money/hundredths'
import { client } from '@/core/server/client'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { getTimeZoneOffset } from '@/core/utils/date'
import { millisecondOf } from '@/core/utils/ownDate'
import { requestThread } from '@/data/chat/requestThread'
import { GET_TRANSACTIONS } from './documents'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

// A payment may be corrected before anybody asks whether it was recorded. It is told by what it was at first.

interface First {
  date?: string | number | null
  amount?: number | null
}

const isSame = (one: First, other: First) =>
  millisecondOf(one.date ?? 0) === millisecondOf(other.date ?? 0) &&
  toHundredths(one.amount ?? 0) === toHundredths(other.amount ?? 0)

const ownId = () => getUserInfo(store.getState())?._id

/**
 * The transaction that a thread tells of in answer to what was asked there, also by another device. What stood
 * there before the card that asks is no answer to it.
 */
export async function findInThread(threadId: string, paymentId: string, sent: TransactionInput) {
  const messages = await requestThread(threadId)
  const question = messages.findIndex(({ _id }) => _id === paymentId)
  const told = messages
    .slice(0, question < 0 ? undefined : question)
    .flatMap(({ payload }) => [payload?.[0]?.editedTransaction, payload?.[0]?.previousTransaction])
  const found = told.find((one) => one && one.userId === ownId() && isSame(one, sent))
  return found ? requestTransaction({ id: found._id, isGroup: sent.isGroup }) : null
}

/** The transaction that has the very date of what was sent, if that is the one. */
export async function findInList(sent: TransactionInput) {
  const { accountProfileId, date, currency, isGroup } = sent
  const { filterTransactions } = await client.request(GET_TRANSACTIONS, {
    filterSortParams: {
      currency,
      utcOffset: getTimeZoneOffset(),
      filter: { accountProfileId, from: date, to: date },
      sortGroup: DEFAULT_SORT,
    },
    pagination: { page: 1, limit: 20 },
    isGroup,
  })
  const found = filterTransactions?.transactionGroups?.flatMap((group) => group?.transactions ?? [])
  for (const row of found ?? []) {
    const transaction = await requestTransaction({ id: row?._id, isGroup })
    const history = transaction?.editHistory ?? []
    const firstEdit = history.findLast(({ editDetail }) => editDetail?.info)
    const first = firstEdit?.editDetail?.info?.before ?? transaction
    const isOwn = history.some(({ type, userId }) => type === 'new' && userId === ownId())
    if (first && isOwn && isSame(first, sent)) return transaction
  }
  return null
}
