import { client } from '@/core/server/client'
import { toRecord } from '@/core/server/toRecord'
import { getUserInfo } from '@/core/store/selectors/user'
import { notePayment, type SentPayment } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import { dateToTimestamp } from '@/core/utils/date'
import { LoggerService } from '@/core/utils/logger'
import { millisecondOf, nextMillisecond, toMillisecond, toOwnDate } from '@/core/utils/ownDate'
import { changedFields } from './changedFields'
import { changeTransaction } from './changeTransaction'
import { CREATE_TRANSACTION } from './documents'
import { findInList, findInThread, giveWay } from './findRecorded'
import { requestTransaction } from './requestTransaction'
import type { CreatedTransaction, TransactionInput, WrittenTransaction } from './serverTransaction'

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
 * Records a payment on the server, once. Ours knows it by its id. Others do not: when it may be there already, since
 * no answer came to the last try or another device shows the same card, it is first looked for. What was corrected
 * there meanwhile stays.
 */
export async function recordOnce(
  payment: NewPayment & { isFromChat: boolean },
): Promise<WrittenTransaction | null> {
  const { paymentId: _id, transaction: given, isOnCard = false, ...origin } = payment
  const { isFromChat, chatHistoryId } = origin
  const known = store.getState().outbox.payments.find((one) => one._id === _id)
  const sent: TransactionInput | undefined = known?.transaction
  const settle = (recordId?: string) => note({ _id, recordId })

  const transaction = { ...given, date: chooseDate(_id, given, sent, isFromChat) }
  // Nobody knows which of the tries has arrived.
  const unsure = sent && [...(known?.unsure ?? []), ...changedFields(transaction, sent, isFromChat)]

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

  async function create() {
    await note({ _id, transaction, unsure })
    const variables = { transaction, ...origin }
    const answer = await client.request(CREATE_TRANSACTION, variables, { paymentId: _id })
    return toRecord<CreatedTransaction | null>(answer.createTransaction)
  }

  const found = await findRecorded()
  const recorded = found ?? (await create())
  if (!recorded) return null
  const recordId = recorded._id
  if (recorded.isDeleted) {
    settle(recordId)
    // Who saves a form again although that was deleted wants it after all: it is another payment now.
    return isFromChat ? recorded : recordOnce({ ...payment, paymentId: recordId })
  }

  // From another device the same card may have been sent with other people on it. Of what has just been
  // recorded, not every server's answer tells who they are.
  const isOthers = isFromChat && dateToTimestamp(recorded.date) !== transaction.date
  const changed = changedFields(transaction, recorded, isFromChat).filter(
    (field) => unsure?.includes(field) ?? isOthers,
  )
  if (changed.length) {
    await note({ _id, transaction, unsure: changed, recordId })
    const update = { id: recordId, transaction, read: recorded, shown: changed, ...origin }
    const corrected = await changeTransaction(update)
    settle(recordId)
    return corrected
  }
  settle(recordId)
  if (question && !found) {
    giveWay(question, recordId).then(settle, (error) =>
      LoggerService({ funcName: 'recordOnce.giveWay', text: error }),
    )
  }
  return recorded
}
