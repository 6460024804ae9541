import { resolveDate } from '@/chat/understand/resolveDate'
import { splitPaymentTexts } from '@/chat/understand/splitPaymentTexts'
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { chooseCurrency, toRecordedAmount } from '@/core/analysis/analyzeAmount'
import { sumHundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import type { DateInput } from '@/core/utils/formatDate'

/** The maximum length of a bill's note, which can contain a whole message. */
const MAX_NOTE_LENGTH = 200

/** Finds the payment in a text. The amount is 0 if the text contains none. */
export function parsePayment(text: string, ownCurrency: string) {
  const analysis = TransactionAnalyzer.analyze(text) ?? { amount: 0, description: '' }
  return {
    amount: toRecordedAmount(analysis, ownCurrency),
    description: analysis.description,
    currency: chooseCurrency(analysis.currencies, ownCurrency),
  }
}

/**
 * Finds the bill in a message to a group. Several payments are added up: "Dinner 300k, taxi 50k" is one bill of 350k,
 * and its note is the whole text. `writtenAt` is the time of the message. It is needed to resolve "yesterday".
 */
export function parseBill(text: string, ownCurrency: string, writtenAt: DateInput) {
  const { date, dateless } = resolveDate(text, writtenAt)
  const payments = splitPaymentTexts(dateless).map((part) => parsePayment(part, ownCurrency))
  const currencies = new Set(payments.map(({ currency }) => currency))
  if (payments.length < 2 || currencies.size > 1) {
    return { ...parsePayment(dateless, ownCurrency), date }
  }
  const [currency = ownCurrency] = currencies
  const amount = toAmount(sumHundredths(payments.map((payment) => toHundredths(payment.amount))))
  return { amount, description: text.slice(0, MAX_NOTE_LENGTH), currency, date }
}
