import { cutPayments } from '@/chat/understand/cutPayments'
import { readDate } from '@/chat/understand/readDate'
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { sum, toAmount, toHundredths } from '@/core/money/hundredths'
import { chooseCurrency, toRecordedAmount } from '@/core/reading/analyzeAmount'
import type { DateInput } from '@/core/utils/formatDate'

/** A list of many lines is no note any more. */
const LONGEST_NOTE = 200

/** What a text says was paid; the amount is 0 when it names none. */
export function readPayment(text: string, ownCurrency: string) {
  const read = TransactionAnalyzer.analyze(text) ?? { amount: 0, description: '' }
  return {
    amount: toRecordedAmount(read, ownCurrency),
    description: read.description,
    currency: chooseCurrency(read.currencies, ownCurrency),
  }
}

/**
 * Reads what a group shares. "Dinner 300k, taxi 50k" is one bill, whose note says what it is made of. `writtenAt` is
 * the time of the message, from which "yesterday" is counted.
 */
export function readBill(text: string, ownCurrency: string, writtenAt: DateInput) {
  const { date, dateless } = readDate(text, writtenAt)
  const payments = cutPayments(dateless).map((part) => readPayment(part, ownCurrency))
  const currencies = new Set(payments.map(({ currency }) => currency))
  if (payments.length < 2 || currencies.size > 1) {
    return { ...readPayment(dateless, ownCurrency), date }
  }
  const [currency = ownCurrency] = currencies
  const amount = toAmount(sum(payments.map((payment) => toHundredths(payment.amount))))
  return { amount, description: text.slice(0, LONGEST_NOTE), currency, date }
}
