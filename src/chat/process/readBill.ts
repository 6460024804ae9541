import { cutPayments } from '@/chat/understand/cutPayments'
import { TransactionAnalyzer } from '@/chat/understand/TransactionAnalyzer'
import { sum, toAmount, toHundredths } from '@/core/money/hundredths'
import { chooseCurrency, toRecordedAmount } from '@/core/reading/analyzeAmount'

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

/** "Dinner 300k, taxi 50k" is one bill, whose note says what it is made of. */
export function readBill(text: string, ownCurrency: string) {
  const payments = cutPayments(text).map((part) => readPayment(part, ownCurrency))
  const currencies = new Set(payments.map(({ currency }) => currency))
  if (payments.length < 2 || currencies.size > 1) return readPayment(text, ownCurrency)
  const [currency = ownCurrency] = currencies
  const amount = toAmount(sum(payments.map((payment) => toHundredths(payment.amount))))
  return { amount, description: text.slice(0, LONGEST_NOTE), currency }
}
