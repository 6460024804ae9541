import { client } from '@/core/server/client'
import { toRecord } from '@/core/server/toRecord'
import { getUserInfo } from '@/core/store/selectors/user'
import { notePayment, type SentPayment } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import { dateToTimestamp } from '@/core/utils/date'
import { LoggerService } from '@/core/utils/logger'
import { millisecondOf, nextMillisecond, toMillisecond, toOwnDate } from '@/core/utils/ownDate'
import { changesSince } from './changesSince'
import { CREATE_TRANSACTION, UPDATE_TRANSACTION } from './documents'
import { findInList, findInThread, giveWay } from './findRecorded'
import { requestTransaction } from './requestTransaction'
import type { TransactionInput, WrittenTransaction } from './serverTransaction'

export interface NewPayment {
  /** The same whenever this payment is sent again, and on every device that shows what has asked for it. */
  paymentId: string
  transaction: TransactionInput
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
  /** A card has asked, which the user's other devices show as well: one of them may have recorded it. */
  isOnCard?: boolean
}

/** The device has it before the server is asked: the app may end before there is an answer. */
async function note(payment: SentPayment) {
  store.dispatch(notePayment({ userId: getUserInfo(store.getState())?._id, ...payment }))
  await persistor.flush()
}

function chooseDate(
  paymentId: string,
  given: TransactionInput,
  sent: TransactionInput | undefined,
  isFromChat: boolean,
) {
  const date = given.date ?? dateToTimestamp()
  // In a form the day can be corrected. What was said or asked in the chat was paid at that time.
  if (isFromChat) return sent?.date ?? toOwnDate(date, toMillisecond(paymentId))
  return toOwnDate(date, sent?.date ? millisecondOf(sent.date) : nextMillisecond())
}

/**
 * Records a payment on the server, once. When it may be there already, since no answer came to the last try or
 * another device shows the same card, it first looks for it. What was corrected there meanwhile stays.
 */
export async function recordOnce({
  paymentId: _id,
  transaction: given,
  isOnCard = false,
  ...origin
}: NewPayment & { isFromChat: boolean }): Promise<WrittenTransaction | null> {
  const { isFromChat, chatHistoryId } = origin
  const known = store.getState().outbox.payments.find((payment) => payment._id === _id)
  const sent: TransactionInput | undefined = known?.transaction
  const settle = (recordId?: string) => note({ _id, recordId })

  const transaction = { ...given, date: chooseDate(_id, given, sent, isFromChat) }

  const question = chatHistoryId &&
    (sent || isOnCard) && {
      threadId: chatHistoryId,
      cardId: isOnCard ? _id : undefined,
      sent: sent ?? transaction,
    }

  async function findRecorded() {
    if (known?.recordId) return requestTransaction({ id: known.recordId, isGroup: given.isGroup })
    return (question && (await findInThread(question))) || (sent ? findInList(sent) : null)
  }

  const recorded = await findRecorded()
  if (recorded) {
    const changes = changesSince(recorded, sent, transaction, isFromChat)
    if (!Object.keys(changes).length) {
      settle(recorded._id)
      return recorded
    }
    // Until there is an answer, nobody knows what of the changes the server has.
    const unsure = Object.fromEntries(Object.keys(changes).map((field) => [field, undefined]))
    await note({ _id, transaction: sent && { ...sent, ...unsure }, recordId: recorded._id })
    const variables = { id: recorded._id, transaction: changes, ...origin }
    const { updateTransaction } = await client.request(UPDATE_TRANSACTION, variables)
    settle(recorded._id)
    return toRecord<WrittenTransaction | null>(updateTransaction)
  }

  await note({ _id, transaction })
  const { createTransaction } = await client.request(CREATE_TRANSACTION, { transaction, ...origin })
  const recordId = createTransaction?._id
  settle(recordId ?? undefined)
  if (question && recordId) {
    giveWay(question, recordId).then(settle, (error) =>
      LoggerService({ funcName: 'recordOnce.giveWay', text: error }),
    )
  }
  return toRecord<WrittenTransaction | null>(createTransaction)
}
