/*
 * Turns a part of a message into a recorded payment. The text is first read on the device, then
 * the server's analysis refines it, and the result is saved in the local database or, for paid
 * roles, sent to the server. A reading that fails or a request without an answer ends in the same
 * place, where the message is marked as unanswered unless the outbox shows that the payment was
 * recorded. The payment's id is built from the message and the position, which ties these steps
 * together.
 */
import { useRef } from 'react'
import { readDate } from '@/chat/understand/readDate'
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { cutAmount } from '@/core/money/round'
import { chooseCurrency, toRecordedAmount } from '@/core/reading/analyzeAmount'
import type { ResultOf } from '@/core/server/graphql'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { isPaymentRecorded } from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import { leaveUnanswered } from '@/core/store/slices/outbox'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { dateToTimestamp } from '@/core/utils/date'
import { LoggerService } from '@/core/utils/logger'
import type { ANALYZE_TRANSACTION_MESSAGE } from '@/data/chat/documents'
import { useAnalyzeTransactionMessage } from '@/data/chat/useChatAPI'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { useCreateTransactionAPI } from '@/data/transaction/useCreateTransactionAPI'
import { useTransactionsAPI } from '@/data/transaction/useTransactionsAPI'
import type { ChatAnalyzer, Turn } from './ChatAnalyzer'
import { chooseCategory, choosePaymentType, type PaymentType } from './paymentType'
import { toPaymentId } from './toPaymentId'
import { useIncomeSplit } from './useIncomeSplit'

const FUNC_NAME = 'useChatAnalyzer.transactionAnalyzer'

/**
 * Partial makes an empty object a valid analysis, so each field needs a fallback where it is used.
 */
type Analysis = Partial<
  NonNullable<ResultOf<typeof ANALYZE_TRANSACTION_MESSAGE>['analyzeTransactionMessage']>
>

/** Records what a part of a message tells of a payment, in the selected profile. */
export function useTransactionAnalyzer(): ChatAnalyzer['transactionAnalyzer'] {
  const { role, isPaidRole } = useRole()
  const { showToastError } = useCommonFunction()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profile = useAppSelector(getSelectedAccountProfile)
  const ownCurrency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const accountProfileId = String(profile?._id)

  const { mutateAsync: analyze } = useAnalyzeTransactionMessage()
  const { mutateAsync: create } = useCreateTransactionAPI(true)
  const { createTransactionRealm } = useTransactionsAPI()
  const splitIncome = useIncomeSplit()

  // The payments of one message fail together, and the user is told once.
  const toldOf = useRef<Turn>(undefined)

  /** What the server makes of it, or nothing after a failure. A guest's words stay on the device. */
  async function analyzeTransactionAdvance(message: string, turn: Turn): Promise<Analysis | null> {
    // An empty object is truthy, so recording goes on with the device's own reading. Null would
    // stop it.
    if (role().isTrial) return {}
    // getTimezoneOffset counts the other way round: at UTC+7 it returns -420, and the subtraction
    // gives 420.
    const answer = await analyze({
      message,
      language: TranslateService.language(),
      accountProfileType: profile?.profileType,
      utcOffsetInMinutes: 0 - new Date().getTimezoneOffset(),
      accountProfileId,
    }).catch((error) => {
      // The comparison has to come before the assignment below, or even the first failure of a
      // turn would stay silent.
      reportFailure(FUNC_NAME, error, toldOf.current === turn ? () => {} : showToastError)
      toldOf.current = turn
    })
    // After a failure the catch above resolves to undefined, which becomes null. A successful
    // answer without an analysis becomes an empty object, so the payment can still be recorded.
    return answer ? (answer.analyzeTransactionMessage ?? {}) : null
  }

  async function record(text: string, said: PaymentType, turn: Turn, position: number) {
    // The date is taken out before the amount is read, so that its digits are not mistaken for
    // money. The server still gets the full text.
    const { date: namedDate, dateless } = readDate(text, turn.saidAt)
    const read = TransactionAnalyzer.analyze(dateless)
    // If the device can read no payment, the server is not asked at all.
    const analysis = read && (await analyzeTransactionAdvance(text, turn))
    if (!analysis) return undefined
    const type = choosePaymentType({
      text,
      said,
      analyzed: analysis.type,
      conversation: turn.conversation,
      isOnServer: isPaidRole,
    })
    // Some servers give the number as it is written.
    const isAsWritten = !analysis.amount || analysis.amount === read.amount
    // If both read 20, the device's conversion applies, which can make it 20,000 in dong. If the
    // server says 20000 where the device read 20, they differ and the server's number is used. A
    // missing or zero amount also falls back to the device.
    const amount = isAsWritten ? toRecordedAmount(read, ownCurrency) : Number(analysis.amount)
    // The server counts "yesterday" from the day of the request, which may be later than the message.
    const date = dateToTimestamp(namedDate ?? analysis.date ?? turn.saidAt)
    // Amount and currency are left out, because the two ways of saving below derive them
    // differently.
    const payment = {
      accountProfileId,
      type,
      category: chooseCategory(type, analysis.category),
      description: analysis.description ?? read.description,
      tags: (analysis.tags ?? []).filter((tag) => tag !== null),
      date,
    }

    const paymentId = toPaymentId(turn.messageId, position)
    if (!isPaidRole) {
      // The currency comes from the text here, whereas the server path prefers the one in the
      // analysis.
      const currency = chooseCurrency(read.currencies, ownCurrency)
      const transaction = {
        ...payment,
        _id: paymentId,
        userId,
        amount: cutAmount(amount),
        currency,
      }
      return createTransactionRealm(transaction)
    }
    // The split must be known before the request, as it is part of the transaction. If it fails,
    // nothing is created.
    const budgets = await splitIncome(cutAmount(amount), type)
    const { createTransaction } = await create({
      paymentId,
      transaction: {
        ...payment,
        amount,
        currency: analysis.currency || ownCurrency,
        budgets,
      },
      chatHistoryId: turn.chatHistoryId,
    })
    // An answer without a transaction counts as not recorded and is handled like a failure by the
    // caller below.
    return createTransaction ? { ...createTransaction, budgets } : undefined
  }

  return async (text, type, turn, position) => {
    // After an error, recorded holds what LoggerService returns, which has to be falsy for the
    // steps below to run.
    const recorded = await record(text, type, turn, position).catch((error) =>
      // Each request has told of its own failure.
      LoggerService({ funcName: FUNC_NAME, text: error }),
    )
    if (recorded) return recorded
    // Its card may have come where the answer was lost.
    const paymentId = toPaymentId(turn.messageId, position)
    // This check must precede the dispatch. Otherwise a payment that is already recorded would be
    // offered for sending again.
    if (isPaymentRecorded(store.getState(), paymentId)) return undefined
    // Texts in which no payment could be read also arrive here, not just failed requests.
    store.dispatch(leaveUnanswered(turn.messageId))
    return undefined
  }
}
