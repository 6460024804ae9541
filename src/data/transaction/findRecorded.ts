import { toHundredths } from '@/core/money/hundredths'
import { client } from '@/core/server/client'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { millisecondOf } from '@/core/utils/ownDate'
import { requestThread } from '@/data/chat/requestThread'
import { DELETE_TRANSACTION, GET_TRANSACTIONS } from './documents'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

// A payment may be corrected before anybody asks whether it was recorded. It is told by what it was at first.

interface First {
  date?: string | number | null
  amount?: number | null
}

const isSame = (one: First, other: First, timeOf: (date: string | number) => number) =>
  timeOf(one.date ?? 0) === timeOf(other.date ?? 0) &&
  toHundredths(one.amount ?? 0) === toHundredths(other.amount ?? 0)

const ownId = () => getUserInfo(store.getState())?._id

/** Where a payment was asked for in the chat. */
interface Question {
  threadId: string
  /** The card that has asked. Another device that shows it has paid at another time, but for the millisecond. */
  cardId?: string
  sent: TransactionInput
}

/**
 * The transactions of which a thread tells in answer to what was asked there, also by another device; the first
 * recorded one first. What stood there before the card that asks is no answer to it.
 */
async function answersTo({ threadId, cardId, sent }: Question) {
  const timeOf = cardId ? millisecondOf : dateToTimestamp
  const messages = await requestThread(threadId)
  const card = messages.findIndex(({ _id }) => _id === cardId)
  return messages
    .slice(0, card < 0 ? undefined : card)
    .reverse()
    .flatMap(({ payload }) => [payload?.[0]?.previousTransaction, payload?.[0]?.editedTransaction])
    .flatMap((told) => (told && told.userId === ownId() && isSame(told, sent, timeOf) ? told : []))
}

export async function findInThread(question: Question) {
  const [found] = await answersTo(question)
  return found ? requestTransaction({ id: found._id, isGroup: question.sent.isGroup }) : null
}

/**
 * Two devices may have asked for a payment before either could find the other's record, and not every server takes
 * the two for one. The later record goes. Answers the id of the one that stays.
 */
export async function giveWay(question: Question, id: string) {
  const [first] = (await answersTo(question)).filter(({ isDeleted }) => !isDeleted)
  if (!first?._id || first._id === id) return id
  await client.request(DELETE_TRANSACTION, { id, isFromChat: true })
  return first._id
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
    if (first && isOwn && isSame(first, sent, dateToTimestamp)) return transaction
  }
  return null
}
