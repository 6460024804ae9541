import { readMessage } from './readMessage.ts'
import { toNote } from './toNote.ts'

/** What a message says about a payment. */
export interface AmountAnalysis {
  /** The message without the amount. */
  description: string
  amount: number
  /** What the currency that the message names may be, the usual one first. */
  currencies?: readonly string[]
}

/** The largest amount of a text that tells of a payment, and what is left of the text without it. */
export function analyzeAmount(text: string): AmountAnalysis | undefined {
  const [first, ...others] = readMessage(text).prices
  if (!first) return undefined
  const { value, start, end, currencies } = others.reduce(
    (largest, next) => (next.value > largest.value ? next : largest),
    first,
  )
  return {
    amount: value,
    description: toNote(text.slice(0, start), text.slice(end)),
    ...(currencies && { currencies }),
  }
}

/** "$12" are dollars of the own kind for somebody who pays in Australian ones. */
export const chooseCurrency = (named: readonly string[] | undefined, own: string): string =>
  named && !named.includes(own) ? (named[0] ?? own) : own

/**
 * How much is recorded of what was read. In a ledger in đồng nobody means single ones: "cf 20" is 20,000,
 * unless the message says "20 đồng".
 */
export const toRecordedAmount = (
  amount: number,
  named: readonly string[] | undefined,
  own: string,
): number =>
  own === 'VND' && !named && amount < 1000 && Number.isInteger(amount) ? amount * 1000 : amount

/**
 * The text with every amount as "$" and digits. So a rule finds digits also where the amount is in words,
 * and can tell an amount from other numbers.
 */
export function markAmounts(text: string): string {
  let marked = ''
  let from = 0
  for (const { value, start, end } of readMessage(text).amounts) {
    marked += `${text.slice(from, start)} $${value} `
    from = end
  }
  return marked + text.slice(from)
}
