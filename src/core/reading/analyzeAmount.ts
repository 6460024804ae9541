import { readMessage } from './readMessage.ts'
import { toNote } from './toNote.ts'

/** What a message says about a payment. */
export interface AmountAnalysis {
  /** The message without the amount. */
  description: string
  amount: number
  /** What is written, where no word tells how much it is worth: in đồng "cf 20" are thousands. */
  bare?: number
  /** What the currency that the message names may be, the usual one first. */
  currencies?: readonly string[]
}

/** The largest amount of a text that tells of a payment, and what is left of the text without it. */
export function analyzeAmount(text: string): AmountAnalysis | undefined {
  const [first, ...others] = readMessage(text).prices
  if (!first) return undefined
  const { value, price, start, end, currencies, isScaled } = others.reduce(
    (largest, next) => (next.value > largest.value ? next : largest),
    first,
  )
  return {
    amount: value,
    description: toNote(text.slice(0, start), text.slice(end)),
    ...(!currencies && !isScaled && { bare: price }),
    ...(currencies && { currencies }),
  }
}

/** "$12" are dollars of the own kind for somebody who pays in Australian ones. */
export const chooseCurrency = (named: readonly string[] | undefined, own: string): string =>
  named && !named.includes(own) ? (named[0] ?? own) : own

/** In đồng nothing costs less, but what is paid with a single note. */
const CHEAPEST = 3000
const SMALL_NOTES = [1000, 2000]

/**
 * How much is recorded of what was read. In a ledger in đồng nobody means single ones: "cf 20" is 20,000 and
 * "tiền điện 1250" more than a million, unless the message says "20 đồng".
 */
export function toRecordedAmount(
  { amount, bare }: Pick<AmountAnalysis, 'amount' | 'bare'>,
  own: string,
): number {
  if (own !== 'VND' || !bare) return amount
  const costs = (worth: number) => worth >= CHEAPEST || SMALL_NOTES.includes(worth)
  const unit = [1, 1e3, 1e6].find((one) => costs(bare * one)) ?? 1
  return unit === 1 ? amount : Math.round(amount * unit)
}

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
