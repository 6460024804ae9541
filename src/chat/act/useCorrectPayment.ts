import { waitUntilProcessed } from '@/chat/conversation/outbox'
import { MESSAGE_RESPONSE } from '@/chat/reply/messageResponse'
import { createReply, SYSTEM_REPLY } from '@/chat/reply/systemReply'
import { type Amount, type Correction, findNewAmount } from '@/chat/understand/findCorrection'
import { chooseCurrency, toRecordedAmount } from '@/core/analysis/analyzeAmount'
import { MAX_AMOUNT } from '@/core/money/maxAmount'
import { truncateAmount } from '@/core/money/round'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getGroupMembers,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { markProcessingFailed, saveSentPayment } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { isMessageOfType } from '@/core/utils/chatMessages'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { requestTransaction } from '@/data/transaction/requestTransaction'
import { createEvenSplit } from '@/data/transaction/splitMembers'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'
import { createPaymentId } from './createPaymentId'
import { findRecordedTransactionIds, findReplies } from './findRecordedTransactionIds'
import { useEditTransaction } from './useEditTransaction'

interface CorrectionRequest {
  correction: Correction
  messageId: string
  /** The id of the user's previous message, which may contain the payment to correct. */
  previousId?: string
  /** The id of the thread that contains the correction. */
  chatHistoryId: string
}

/**
 * The result of a correction. It is `none` if the correction does not refer to the previous payment, `failed` if the
 * user can send the correction again, and `awaited` if the server will add a card to the thread.
 */
type CorrectionResult = 'none' | 'failed' | 'awaited' | { replies: ChatMessage[] }

/** For this long after a payment, a message such as "lunch was 12" corrects it, in milliseconds. */
const MAX_AGE_FOR_UNCLEAR = 10 * 60_000

const isRecent = ({ createdAt }: Transaction) =>
  Date.now() - new Date(createdAt ?? 0).getTime() < MAX_AGE_FOR_UNCLEAR

/** Returns the amount and currency to record. Keeps the old currency unless the correction names another one. */
function toMoney(newAmount: Amount, oldCurrency: string) {
  const currency = chooseCurrency(newAmount.currencies, oldCurrency)
  return { amount: truncateAmount(toRecordedAmount(newAmount, currency)), currency }
}

/**
 * Returns a function that handles corrections. For example, "no, 3.40" changes the amount of the user's previous
 * payment.
 */
export function useCorrectPayment() {
  const { isPaidRole } = useRole()
  const { showToastError } = useCommonFunction()
  const userId = useAppSelector(getUserInfo)?._id
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const members = useAppSelector(getGroupMembers)
  const ownCurrency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const { getTransactionDetailRealm } = useTransactionsAPI()
  const { changeAmount } = useEditTransaction()

  const getLocalTransaction = (id: string) =>
    isPaidRole ? undefined : getTransactionDetailRealm(id)

  /**
   * Loads the transaction to correct. A cached copy may be outdated, because the user can edit or delete transactions
   * in the meantime.
   */
  async function findTransaction(previousId: string): Promise<Transaction | null | undefined> {
    const [id, ...others] = findRecordedTransactionIds(
      previousId,
      (transactionId) => getLocalTransaction(transactionId) !== undefined,
    )
    if (!id || others.length) return undefined
    const transaction = isPaidRole
      ? await requestTransaction({ id, isGroup })
      : getLocalTransaction(id)
    // In a group, only the member who recorded a bill can change it.
    const payer = transaction?.paidBy ?? transaction?.sendBy
    const isOwn = !isGroup || String(payer?.memberId) === userId
    return transaction?.isDeleted || !isOwn ? undefined : transaction
  }

  /**
   * Corrects a bill that is not recorded yet, because its card still asks which members share it. Adds the same card
   * with the new amount.
   */
  function correctOpenBill(correction: Correction, previousId: string): CorrectionResult {
    const [card] = findReplies(previousId)
    if (!isMessageOfType(card, ['SELECT_MEMBERS_SPLIT_BILL']) || !card.payload) return 'none'
    const bill = card.payload.transactionParams
    const newAmount = findNewAmount(correction, { ...bill, amount: Number(bill.amount) })
    if (!newAmount) return 'none'
    const { amount, currency } = toMoney(newAmount, bill.currency ?? ownCurrency)
    if (amount >= MAX_AMOUNT) return { replies: MESSAGE_RESPONSE().INVALID_AMOUNT }
    const payload = {
      ...card.payload,
      transactionParams: { ...bill, amount, currency },
      transactionMembers: createEvenSplit(members, userId ?? '', amount),
    }
    return { replies: [createReply(SYSTEM_REPLY.SELECT_MEMBERS_SPLIT_BILL, payload)] }
  }

  async function correct(request: CorrectionRequest): Promise<CorrectionResult> {
    const { correction, messageId, previousId, chatHistoryId } = request
    if (!previousId) return 'none'
    if (!(await waitUntilProcessed(previousId))) return 'failed'
    const transaction = await findTransaction(previousId)
    const newAmount = transaction && findNewAmount(correction, transaction)
    if (correction.isUnclear && !(newAmount && isRecent(transaction))) return 'none'
    if (!newAmount) return isGroup ? correctOpenBill(correction, previousId) : 'none'

    const { amount, currency } = toMoney(newAmount, transaction.currency)
    if (amount >= MAX_AMOUNT) return { replies: MESSAGE_RESPONSE().INVALID_AMOUNT }
    const isUnchanged = amount === transaction.amount && currency === transaction.currency
    // "Bus was 2" after "bus 2" is another ride.
    if (correction.isUnclear && isUnchanged) return 'none'
    // Link the correction to the transaction, so that the user can correct the same transaction again.
    const payment = { _id: createPaymentId(messageId, 0), userId, recordId: transaction._id }
    if (isUnchanged) {
      store.dispatch(saveSentPayment(payment))
      return { replies: MESSAGE_RESPONSE().NOTHING_CHANGED }
    }
    const replies = await changeAmount({ transaction, amount, currency, chatHistoryId })
    if (!replies.length) return 'failed'
    store.dispatch(saveSentPayment(payment))
    return isPaidRole ? 'awaited' : { replies }
  }

  return async (request: CorrectionRequest): Promise<CorrectionResult> => {
    const result = await correct(request).catch((error): CorrectionResult => {
      reportFailure('useCorrectPayment.correct', error, showToastError)
      return 'failed'
    })
    if (result === 'failed') store.dispatch(markProcessingFailed(request.messageId))
    return result
  }
}
