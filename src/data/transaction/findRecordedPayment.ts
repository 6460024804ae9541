import { toHundredths } from '@/core/money/hundredths'
import { client } from '@/core/server/client'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { getMillisecond } from '@/core/utils/dateMilliseconds'
import { requestThreadMessages } from '@/data/chat/requestThreadMessages'
import { DELETE_TRANSACTION, GET_TRANSACTIONS } from './documents'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

// The user may have corrected a payment after recording it. Therefore, it is recognised by its original date and
// amount.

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
   * The id of the chat card that asks for the payment. The milliseconds of the payment's date are derived from this id.
   * They are the same on all devices, even if the rest of the date differs.
   */
  cardId?: string
  sent: TransactionInput
}

/**
 * Searches a chat thread for transactions that record the requested payment. Another device may have recorded them.
 * Returns the oldest one first, and ignores messages before the card that asks for the payment.
 */
async function findPaymentsInThread({ threadId, cardId, sent }: PaymentRequest) {
  const getTime = cardId ? getMillisecond : dateToTimestamp
  const messages = await requestThreadMessages(threadId)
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
 * Deletes a payment if another device has recorded the same payment first. This can happen when two devices record it
 * at the same time. Returns the id of the remaining payment.
 */
export async function deleteDuplicatePayment(request: PaymentRequest, transactionId: string) {
  const [first] = (await findPaymentsInThread(request)).filter(({ isDeleted }) => !isDeleted)
  if (!first?._id || first._id === transactionId) return transactionId
  await client.request(DELETE_TRANSACTION, { id: transactionId, isFromChat: true })
  return first._id
}

/** Finds a payment by its exact date. The milliseconds of the date distinguish payments of the same minute. */
export async function findPaymentByDate(sentPayment: TransactionInput) {
  const { accountProfileId, date, currency, isGroup } = sentPayment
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
    if (first && isOwn && isSamePayment(first, sentPayment, dateToTimestamp)) return transaction
  }
  return null
}
