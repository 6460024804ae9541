import { toHundredths } from '@/core/money/hundredths'
import { client } from '@/core/server/client'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { getMillisecond } from '@/core/utils/dateMilliseconds'
import { requestThread } from '@/data/chat/requestThread'
import { DELETE_TRANSACTION, GET_TRANSACTIONS } from './documents'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

// A payment may have been corrected since it was recorded, so it is recognised by its original date and amount.

interface OriginalPayment {
  date?: string | number | null
  amount?: number | null
}

const isSamePayment = (
  one: OriginalPayment,
  other: OriginalPayment,
  getTime: (date: string | number) => number,
) =>
  getTime(one.date ?? 0) === getTime(other.date ?? 0) &&
  toHundredths(one.amount ?? 0) === toHundredths(other.amount ?? 0)

const getOwnId = () => getUserInfo(store.getState())?._id

/** A payment that was requested in the chat. */
interface PaymentRequest {
  threadId: string
  /**
   * The card that asks for the payment. Another device may record it with another date, but with the same milliseconds,
   * because they are derived from the id of the card.
   */
  cardId?: string
  sent: TransactionInput
}

/**
 * Returns the transactions that a thread reports for a requested payment, the first recorded one first. Another
 * device may have recorded them. Messages before the card that asks are ignored.
 */
async function findPaymentsInThread({ threadId, cardId, sent }: PaymentRequest) {
  const getTime = cardId ? getMillisecond : dateToTimestamp
  const messages = await requestThread(threadId)
  const card = messages.findIndex(({ _id }) => _id === cardId)
  return messages
    .slice(0, card < 0 ? undefined : card)
    .reverse()
    .flatMap(({ payload }) => [payload?.[0]?.previousTransaction, payload?.[0]?.editedTransaction])
    .flatMap((transaction) =>
      transaction && transaction.userId === getOwnId() && isSamePayment(transaction, sent, getTime)
        ? transaction
        : [],
    )
}

export async function findPaymentInThread(request: PaymentRequest) {
  const [found] = await findPaymentsInThread(request)
  return found ? requestTransaction({ id: found._id, isGroup: request.sent.isGroup }) : null
}

/**
 * Deletes a payment if another device has recorded the same one before. This happens on some servers when both
 * devices look for the payment before either has recorded it. Returns the id of the payment that remains.
 */
export async function deleteDuplicatePayment(request: PaymentRequest, id: string) {
  const [first] = (await findPaymentsInThread(request)).filter(({ isDeleted }) => !isDeleted)
  if (!first?._id || first._id === id) return id
  await client.request(DELETE_TRANSACTION, { id, isFromChat: true })
  return first._id
}

/** Finds a payment by its exact date. The date of each payment has its own milliseconds. */
export async function findPaymentInList(sent: TransactionInput) {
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
    const isOwn = history.some(({ type, userId }) => type === 'new' && userId === getOwnId())
    if (first && isOwn && isSamePayment(first, sent, dateToTimestamp)) return transaction
  }
  return null
}
