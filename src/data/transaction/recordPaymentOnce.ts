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
  findPaymentInList,
  findPaymentInThread,
} from './findRecordedPayment'
import { requestTransaction } from './requestTransaction'
import type { CreatedTransaction, TransactionInput, WrittenTransaction } from './serverTransaction'
import { updateServerTransaction } from './updateServerTransaction'

export interface NewPayment {
  /** Identifies the payment in every attempt, and on all devices that show the card which asks for it. */
  paymentId: string
  transaction: TransactionInput
  /** The first message of the chat thread in which the payment was requested. */
  chatHistoryId?: string
  /** Whether a card asks for the payment. The user's other devices show it too, and may have recorded the payment. */
  isOnCard?: boolean
}

/** Saves the payment on the device before the request is sent, because the app may be closed before the answer. */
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
  // The day can be corrected in a form. A payment from the chat keeps the date of the first attempt.
  if (isFromChat) return sent?.date ?? setMillisecond(date, getPaymentMillisecond(paymentId))
  return setMillisecond(date, sent?.date ? getMillisecond(sent.date) : getNextMillisecond())
}

/**
 * Records a payment on the server exactly once. Our server recognises it by its id. For other servers, the app first
 * looks for the payment if an earlier attempt got no answer, or if another device may have recorded it. Corrections
 * that were made there in the meantime are kept.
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
  // Any of the earlier attempts may have reached the server.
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
      (request && (await findPaymentInThread(request))) || (sent ? findPaymentInList(sent) : null)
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
    // The payment was deleted, but the user saves the form again. This records a new payment.
    return isFromChat ? recorded : recordPaymentOnce({ ...payment, paymentId: recordId })
  }

  // Another device may have recorded the same card with other members. Then the date differs. After creating a
  // payment, do not compare the members, because some servers omit them from the answer.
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
