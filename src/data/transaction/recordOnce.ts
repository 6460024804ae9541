import { toHundredths } from '@/core/money/hundredths'
import { client } from '@/core/server/client'
import { toRecord } from '@/core/server/toRecord'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { deepEqual } from '@/core/utils/deepEqual'
import {
  CREATE_TRANSACTION,
  GET_TRANSACTION_DETAIL,
  GET_TRANSACTIONS,
  UPDATE_TRANSACTION,
} from './documents'
import type { TransactionDetail, TransactionInput, WrittenTransaction } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

export interface NewPayment {
  /** The same whenever this payment is sent again. */
  paymentId: string
  transaction: TransactionInput
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
}

/** What was sent and not answered, by the ids of the payments: the server may have recorded it all the same. */
const unanswered = new Map<string, TransactionInput>()

const SECOND = 1000

const startOfSecond = (date: number) => Math.floor(date / SECOND) * SECOND

let lastMillisecond = Math.floor(Math.random() * SECOND)

const nextMillisecond = () => {
  lastMillisecond = (lastMillisecond + 1) % SECOND
  return lastMillisecond
}

/**
 * Days that were picked begin at midnight, and the payments of one sentence have one date. By a millisecond
 * of its own, which it keeps when it is sent again, the server's list tells a payment from others.
 */
const toOwnDate = (date: number, sent?: TransactionInput) =>
  startOfSecond(date) + (sent?.date ? sent.date - startOfSecond(sent.date) : nextMillisecond())

/** The record that the server has made of what was sent, if there is one. */
async function findRecorded(sent: TransactionInput) {
  const { accountProfileId, date, amount, currency, isGroup } = sent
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
  const userId = getUserInfo(store.getState())?._id
  const found = filterTransactions?.transactionGroups?.flatMap((group) => group?.transactions ?? [])
  for (const row of found ?? []) {
    if (toHundredths(row?.amount ?? 0) !== toHundredths(amount ?? 0)) continue
    const answer = await client.request(GET_TRANSACTION_DETAIL, { id: row?._id, isGroup })
    const transaction = toRecord<TransactionDetail | null>(answer.transactionDetail)
    const creation = transaction?.editHistory?.find(({ type }) => type === 'new')
    if (transaction && creation?.userId === userId) return transaction
  }
  return undefined
}

/**
 * Records a payment on the server, once. When an answer was lost, it looks whether the payment is there
 * before it is sent again; what has been corrected in the form since then is corrected there.
 */
export async function recordOnce({
  paymentId,
  transaction: given,
  ...origin
}: NewPayment & { isFromChat: boolean }): Promise<WrittenTransaction | null> {
  const sent = unanswered.get(paymentId)
  const transaction = { ...given, date: toOwnDate(given.date ?? dateToTimestamp(), sent) }
  const recorded = sent && (await findRecorded(sent))
  if (recorded && deepEqual(transaction, sent)) {
    unanswered.delete(paymentId)
    return recorded
  }
  if (recorded) {
    const variables = { id: recorded._id, transaction, ...origin }
    const { updateTransaction } = await client.request(UPDATE_TRANSACTION, variables)
    unanswered.delete(paymentId)
    return toRecord<WrittenTransaction | null>(updateTransaction)
  }

  unanswered.set(paymentId, transaction)
  const { createTransaction } = await client.request(CREATE_TRANSACTION, { transaction, ...origin })
  unanswered.delete(paymentId)
  return toRecord<WrittenTransaction | null>(createTransaction)
}
