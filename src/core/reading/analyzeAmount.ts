import { readMessage } from './readMessage.ts'
import { toNote } from './toNote.ts'

/** The amount and the description of a payment. */
export interface AmountAnalysis {
  /** The message without the amount. */
  description: string
  amount: number
  /**
   * The number as written, if it has no unit or currency. In a ledger in đồng, "cf 20" is 20,000: see
   * `toRecordedAmount`.
   */
  unitlessAmount?: number
  /** The currencies that the message may refer to, the most common first. "$" can be several dollars. */
  currencies?: readonly string[]
}

/** Returns the largest amount of a text, and the rest of the text as its description. Undefined without an amount. */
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
    ...(!currencies && !isScaled && { unitlessAmount: price }),
    ...(currencies && { currencies }),
  }
}

/**
 * Returns the currency of an amount, given the currencies that the message may refer to. In a ledger in Australian
 * dollars, "$12" is in Australian dollars.
 */
export const chooseCurrency = (
  candidates: readonly string[] | undefined,
  ledgerCurrency: string,
): string =>
  candidates && !candidates.includes(ledgerCurrency)
    ? (candidates[0] ?? ledgerCurrency)
    : ledgerCurrency

/** The lowest price in đồng, except for those that are paid with one banknote. */
const MIN_PRICE = 3000
const SMALL_BANKNOTES = [1000, 2000]

/**
 * Returns the amount to record. In a ledger in đồng, users omit the thousands: "cf 20" is 20,000, and "tiền điện 1250"
 * is 1,250,000. "20 đồng" stays 20.
 */
export function toRecordedAmount(
  { amount, unitlessAmount }: Pick<AmountAnalysis, 'amount' | 'unitlessAmount'>,
  ledgerCurrency: string,
): number {
  if (ledgerCurrency !== 'VND' || !unitlessAmount) return amount
  const isPrice = (value: number) => value >= MIN_PRICE || SMALL_BANKNOTES.includes(value)
  const scale = [1, 1e3, 1e6].find((one) => isPrice(unitlessAmount * one)) ?? 1
  return scale === 1 ? amount : Math.round(amount * scale)
}

/**
 * Replaces each amount of a text by "$" and digits, so that rules also recognize amounts in words, and can distinguish
 * them from other numbers.
 */
export function markAmounts(text: string): string {
  let result = ''
  let from = 0
  for (const { value, start, end } of readMessage(text).amounts) {
    result += `${text.slice(from, start)} $${value} `
    from = end
  }
  return result + text.slice(from)
}
