import { analyzeText } from '@/core/analysis/analyzeText'
import { normalizeText } from '@/core/analysis/normalizeText'

/**
 * Matches yes-or-no questions. After a payment, they are usually about this payment: "lunch 12, did I put that in?".
 */
const YES_OR_NO =
  /^\W*(?:did|was|were|is|are|has|have|do|does)\b|\b(?:chua|khong|ko|k|hong|ha|nhi)\W*$/

/** From this probability on, the text after a payment counts as a request for a list or a report. */
const MIN_PROBABILITY = 0.8

const asksForRecords = (text: string) => {
  const { isPaid, kinds } = analyzeText(text)
  const asksForList = kinds.LIST > MIN_PROBABILITY && !YES_OR_NO.test(normalizeText(text))
  return !isPaid && (asksForList || kinds.REPORT_TRANSACTIONS > MIN_PROBABILITY)
}

/** Whether a text is probably only a payment. "Lunch 12, today" must not be split before "today". */
const isClearPayment = (text: string) => {
  const { kinds } = analyzeText(text)
  return kinds.ADD_EXPENSE + kinds.ADD_INCOME > 0.5
}

/**
 * Splits a line such as "lunch 12, how much did I spend today?" before the question. Otherwise, the payment would not
 * be recorded.
 */
export function splitBeforeQuestion(line: string): string[] {
  const end = Math.max(...[', ', '. ', '! '].map((mark) => line.lastIndexOf(mark)))
  if (end <= 0 || isClearPayment(line)) return [line]
  const [payment, question] = [line.slice(0, end), line.slice(end + 1)]
  return analyzeText(payment).isPaid && asksForRecords(question) ? [payment, question] : [line]
}
