import { toHundredths } from '@/core/money/hundredths'
import { client } from '@/core/server/client'
import { toRecord } from '@/core/server/toRecord'
import { getUserInfo } from '@/core/store/selectors/user'
import { notePayment, type SentPayment } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import { dateToTimestamp, getTimeZoneOffset } from '@/core/utils/date'
import { deepEqual } from '@/core/utils/deepEqual'
import { CREATE_TRANSACTION, GET_TRANSACTIONS, UPDATE_TRANSACTION } from './documents'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput, WrittenTransaction } from './serverTransaction'
import { DEFAULT_SORT } from './transactionView'

export interface NewPayment {
  /** The same whenever this payment is sent again. */
  paymentId: string
  transaction: TransactionInput
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
}

const SECOND = 1000

let lastMillisecond = Math.floor(Math.random() * SECOND)

const nextMillisecond = () => {
  lastMillisecond = (lastMillisecond + 1) % SECOND
  return lastMillisecond
}

/**
 * Days that were picked begin at midnight, and the payments of one sentence have one date. By a millisecond
 * of its own, which it keeps when it is sent again, the server's list tells a payment from others.
 */
const toOwnDate = (date: number, sent?: number | null) =>
  Math.floor(date / SECOND) * SECOND + (sent ? sent % SECOND : nextMillisecond())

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
    const transaction = await requestTransaction({ id: row?._id, isGroup })
    const creation = transaction?.editHistory?.find(({ type }) => type === 'new')
    if (transaction && creation?.userId === userId) return transaction
  }
  return null
}

/** The device has it before the server is asked: the app may end before there is an answer. */
async function note(payment: SentPayment) {
  store.dispatch(notePayment(payment))
  await persistor.flush()
}

/**
 * Records a payment on the server, once. When it was sent before and no answer came, be it before the app
 * was started again, it first looks whether the payment is there; what has been corrected since then is
 * corrected there.
 */
export async function recordOnce({
  paymentId: _id,
  transaction: given,
  ...origin
}: NewPayment & { isFromChat: boolean }): Promise<WrittenTransaction | null> {
  const known = store.getState().outbox.payments.find((payment) => payment._id === _id)
  const sent: TransactionInput | undefined = known?.transaction
  const settle = (recordId?: string) => store.dispatch(notePayment({ _id, recordId }))

  const recorded = known?.recordId
    ? await requestTransaction({ id: known.recordId, isGroup: given.isGroup })
    : sent && (await findRecorded(sent))
  // In a form the day can be corrected. What was said or asked in the chat was paid at that time.
  const isDated = sent?.date && origin.isFromChat
  const date = isDated ? sent.date : toOwnDate(given.date ?? dateToTimestamp(), sent?.date)
  const transaction = { ...given, date }
  if (recorded && (!sent || deepEqual(transaction, sent))) {
    settle(recorded._id)
    return recorded
  }
  if (recorded) {
    await note({ _id, transaction: sent, recordId: recorded._id })
    const variables = { id: recorded._id, transaction, ...origin }
    const { updateTransaction } = await client.request(UPDATE_TRANSACTION, variables)
    settle(recorded._id)
    return toRecord<WrittenTransaction | null>(updateTransaction)
  }

  await note({ _id, transaction })
  const { createTransaction } = await client.request(CREATE_TRANSACTION, { transaction, ...origin })
  settle(createTransaction?._id ?? undefined)
  return toRecord<WrittenTransaction | null>(createTransaction)
}
