import { useRef } from 'react'
import { resolveDate } from '@/chat/understand/resolveDate'
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { chooseCurrency, toRecordedAmount } from '@/core/analysis/analyzeAmount'
import { truncateAmount } from '@/core/money/round'
import type { ResultOf } from '@/core/server/graphql'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { isPaymentRecorded } from '@/core/store/selectors/outbox'
import { getUserInfo } from '@/core/store/selectors/user'
import { markProcessingFailed } from '@/core/store/slices/outbox'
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
import type { ChatAnalyzer, MessageContext } from './ChatAnalyzer'
import { choosePaymentType, getCategoryOrDefault, type PaymentType } from './choosePaymentType'
import { createPaymentId } from './createPaymentId'
import { useRequestIncomeSplit } from './useRequestIncomeSplit'

const FUNC_NAME = 'useChatAnalyzer.transactionAnalyzer'

type Analysis = Partial<
  NonNullable<ResultOf<typeof ANALYZE_TRANSACTION_MESSAGE>['analyzeTransactionMessage']>
>

/** Returns a function that records the payment in a part of a message. */
export function useRecordPayment(): ChatAnalyzer['transactionAnalyzer'] {
  const { role, isPaidRole } = useRole()
  const { showToastError } = useCommonFunction()
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const profile = useAppSelector(getSelectedAccountProfile)
  const ownCurrency = useAppSelector(getDefaultCurrency)?.code ?? ''
  const accountProfileId = String(profile?._id)

  const { mutateAsync: analyze } = useAnalyzeTransactionMessage()
  const { mutateAsync: create } = useCreateTransactionAPI(true)
  const { createTransactionRealm } = useTransactionsAPI()
  const splitIncome = useRequestIncomeSplit()

  // If several payments of a message fail for the same reason, show only one error.
  const lastReportedTurn = useRef<MessageContext>(undefined)

  /**
   * Requests the server's analysis of a message. Resolves to null if the request fails. Messages of guests never
   * leave the device, so their analysis is empty.
   */
  async function requestAnalysis(message: string, turn: MessageContext): Promise<Analysis | null> {
    if (role().isTrial) return {}
    const answer = await analyze({
      message,
      language: TranslateService.language(),
      accountProfileType: profile?.profileType,
      utcOffsetInMinutes: 0 - new Date().getTimezoneOffset(),
      accountProfileId,
    }).catch((error) => {
      reportFailure(FUNC_NAME, error, lastReportedTurn.current === turn ? () => {} : showToastError)
      lastReportedTurn.current = turn
    })
    return answer ? (answer.analyzeTransactionMessage ?? {}) : null
  }

  async function record(
    text: string,
    localType: PaymentType,
    turn: MessageContext,
    position: number,
  ) {
    const { date: namedDate, dateless } = resolveDate(text, turn.sentAt)
    const localAnalysis = TransactionAnalyzer.analyze(dateless)
    const serverAnalysis = localAnalysis && (await requestAnalysis(text, turn))
    if (!serverAnalysis) return undefined
    const type = choosePaymentType({
      text,
      localType,
      serverType: serverAnalysis.type,
      conversation: turn.conversation,
      isOnServer: isPaidRole,
    })
    // Some servers return 20 for "20", although it means 20,000 in dong. Use the app's own analysis in this case.
    const isAsWritten = !serverAnalysis.amount || serverAnalysis.amount === localAnalysis.amount
    const amount = isAsWritten
      ? toRecordedAmount(localAnalysis, ownCurrency)
      : Number(serverAnalysis.amount)
    // Prefer the date that the app found. The server relates "yesterday" to the time of the request, not of the
    // message.
    const date = dateToTimestamp(namedDate ?? serverAnalysis.date ?? turn.sentAt)
    const payment = {
      accountProfileId,
      type,
      category: getCategoryOrDefault(type, serverAnalysis.category),
      description: serverAnalysis.description ?? localAnalysis.description,
      tags: (serverAnalysis.tags ?? []).filter((tag) => tag !== null),
      date,
    }

    const paymentId = createPaymentId(turn.messageId, position)
    if (!isPaidRole) {
      const currency = chooseCurrency(localAnalysis.currencies, ownCurrency)
      const transaction = {
        ...payment,
        _id: paymentId,
        userId,
        amount: truncateAmount(amount),
        currency,
      }
      return createTransactionRealm(transaction)
    }
    const budgets = await splitIncome(truncateAmount(amount), type)
    const { createTransaction } = await create({
      paymentId,
      transaction: {
        ...payment,
        amount,
        currency: serverAnalysis.currency || ownCurrency,
        budgets,
      },
      chatHistoryId: turn.chatHistoryId,
    })
    return createTransaction ? { ...createTransaction, budgets } : undefined
  }

  return async (text, type, turn, position) => {
    const recorded = await record(text, type, turn, position).catch((error) =>
      // The failed request has already shown an error.
      LoggerService({ funcName: FUNC_NAME, text: error }),
    )
    if (recorded) return recorded
    // If only the server's answer was lost, the payment is recorded, and a card in the thread already shows it.
    const paymentId = createPaymentId(turn.messageId, position)
    if (isPaymentRecorded(store.getState(), paymentId)) return undefined
    store.dispatch(markProcessingFailed(turn.messageId))
    return undefined
  }
}
