import { castToRecord } from '@/core/server/castToRecord'
import { client } from '@/core/server/client'
import { getUserInfo } from '@/core/store/selectors/user'
import { type SentPayment, saveSentPayment } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import { dateToTimestamp } from '@/core/utils/date'
import {
  getMillisecond,
  getNextMillisecond,
  getPaymentMillisecond,
  setMillisecond,
} from '@/core/utils/dateMilliseconds'
import { LoggerService } from '@/core/utils/logger'
import { CREATE_TRANSACTION } from './documents'
import { findCorrectedFields } from './findCorrectedFields'
import {
  deleteDuplicatePayment,
  findPaymentByDate,
  findPaymentInThread,
} from './findRecordedPayment'
import { requestTransaction } from './requestTransaction'
import type { CreatedTransaction, TransactionInput, WrittenTransaction } from './serverTransaction'
import { updateServerTransaction } from './updateServerTransaction'

export interface NewPayment {
  /**
   * Identifies the payment in all attempts to record it. If a card in the chat asks for the payment, the id is the same
   * on all devices.
   */
  paymentId: string
  transaction: TransactionInput
  /** The first message of the chat thread in which the payment was requested. */
  chatHistoryId?: string
  /**
   * Whether a card in the chat asks for the payment. The card also appears on the user's other devices, which may
   * already have recorded the payment.
   */
  isOnCard?: boolean
}

/**
 * Saves the payment on the device before it is sent. If the app closes before the server answers, the payment can be
 * sent again.
 */
async function savePayment(payment: SentPayment) {
  store.dispatch(saveSentPayment({ userId: getUserInfo(store.getState())?._id, ...payment }))
  await persistor.flush()
}

function chooseDate(
  paymentId: string,
  input: TransactionInput,
  sent: TransactionInput | undefined,
  isFromChat: boolean,
) {
  const date = input.date ?? dateToTimestamp()
  // A payment from the chat keeps the date of the first attempt. In a form, the user may have corrected the date.
  if (isFromChat) return sent?.date ?? setMillisecond(date, getPaymentMillisecond(paymentId))
  return setMillisecond(date, sent?.date ? getMillisecond(sent.date) : getNextMillisecond())
}

/**
 * Records a payment on the server exactly once, even if an answer is lost. The server recognises the payment by its id.
 * Some servers ignore this id, so the app first looks for the payment if an earlier attempt or another device may have
 * recorded it.
 */
export async function recordPaymentOnce(
  payment: NewPayment & { isFromChat: boolean },
): Promise<WrittenTransaction | null> {
  const { paymentId: _id, transaction: input, isOnCard = false, ...origin } = payment
  const { isFromChat, chatHistoryId } = origin
  const savedPayment = store.getState().outbox.payments.find((one) => one._id === _id)
  const sent: TransactionInput | undefined = savedPayment?.transaction
  const saveRecordId = (recordId?: string) => savePayment({ _id, recordId })

  const transaction = { ...input, date: chooseDate(_id, input, sent, isFromChat) }
  // The fields that differed between attempts. Any attempt may have reached the server, so these fields may need a
  // correction.
  const uncertainFields = sent && [
    ...(savedPayment?.unsure ?? []),
    ...findCorrectedFields(transaction, sent, isFromChat),
  ]

  const request = chatHistoryId &&
    (sent || isOnCard) && {
      threadId: chatHistoryId,
      cardId: isOnCard ? _id : undefined,
      sent: sent ?? transaction,
    }

  async function findRecorded() {
    if (savedPayment?.recordId)
      return requestTransaction({ id: savedPayment.recordId, isGroup: input.isGroup })
    return (
      (request && (await findPaymentInThread(request))) || (sent ? findPaymentByDate(sent) : null)
    )
  }

  async function create() {
    await savePayment({ _id, transaction, unsure: uncertainFields })
    const variables = { transaction, ...origin }
    const answer = await client.request(CREATE_TRANSACTION, variables, { paymentId: _id })
    return castToRecord<CreatedTransaction | null>(answer.createTransaction)
  }

  const found = await findRecorded()
  const recorded = found ?? (await create())
  if (!recorded) return null
  const recordId = recorded._id
  if (recorded.isDeleted) {
    saveRecordId(recordId)
    // The payment was deleted in the meantime. If the user saves the form again, record a new payment.
    return isFromChat ? recorded : recordPaymentOnce({ ...payment, paymentId: recordId })
  }

  // A different date means that another device has recorded the payment, possibly with other members. If this device
  // has just created the payment, do not compare the members, because some servers omit them from the answer.
  const isFromOtherDevice = isFromChat && dateToTimestamp(recorded.date) !== transaction.date
  const changedNames = findCorrectedFields(transaction, recorded, isFromChat).filter(
    (field) => uncertainFields?.includes(field) ?? isFromOtherDevice,
  )
  if (changedNames.length) {
    await savePayment({ _id, transaction, unsure: changedNames, recordId })
    const update = { id: recordId, transaction, read: recorded, shown: changedNames, ...origin }
    const corrected = await updateServerTransaction(update)
    saveRecordId(recordId)
    return corrected
  }
  saveRecordId(recordId)
  if (request && !found) {
    deleteDuplicatePayment(request, recordId).then(saveRecordId, (error) =>
      LoggerService({ funcName: 'recordPaymentOnce.deleteDuplicatePayment', text: error }),
    )
  }
  return recorded
}
