import { analyzeText } from './analyzeText.ts'
import { createDescription } from './createDescription.ts'

/** The amount and the description of a payment. */
export interface AmountAnalysis {
  /** The message without the amount. */
  description: string
  amount: number
  /**
   * The number as written, if it has no unit or currency. `toRecordedAmount` needs it, because "cf 20" means 20,000
   * in a ledger in đồng.
   */
  unitlessAmount?: number
  /**
   * The currencies that the text may refer to, most common first. For example, "$" can mean several kinds of dollars.
   */
  currencies?: readonly string[]
}

/**
 * Returns the largest amount in a text, and the rest of the text as its description. Returns undefined if the text
 * contains no amount.
 */
export function analyzeAmount(text: string): AmountAnalysis | undefined {
  const [first, ...others] = analyzeText(text).prices
  if (!first) return undefined
  const { value, price, start, end, currencies, isScaled } = others.reduce(
    (largest, next) => (next.value > largest.value ? next : largest),
    first,
  )
  return {
    amount: value,
    description: createDescription(text.slice(0, start), text.slice(end)),
    ...(!currencies && !isScaled && { unitlessAmount: price }),
    ...(currencies && { currencies }),
  }
}

/**
 * Returns the currency of an amount. If the text can refer to several currencies, prefers that of the ledger: in a
 * ledger in Australian dollars, "$12" means Australian dollars.
 */
export const chooseCurrency = (
  candidates: readonly string[] | undefined,
  ledgerCurrency: string,
): string =>
  candidates && !candidates.includes(ledgerCurrency)
    ? (candidates[0] ?? ledgerCurrency)
    : ledgerCurrency

/** The lowest price in đồng. Lower amounts are prices only if they equal a small banknote. */
const MIN_PRICE = 3000
const SMALL_BANKNOTES = [1000, 2000]

/**
 * Returns the amount to record. In a ledger in đồng, users omit the thousands: "cf 20" means 20,000, and "tiền điện
 * 1250" (electricity) means 1,250,000. If the user names the currency, as in "20 đồng", the amount stays 20.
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
 * Replaces each amount in a text with "$" and digits. Rules can then recognize amounts in words, and distinguish
 * amounts from other numbers.
 */
export function replaceAmountsByDigits(text: string): string {
  let result = ''
  let from = 0
  for (const { value, start, end } of analyzeText(text).amounts) {
    result += `${text.slice(from, start)} $${value} `
    from = end
  }
  return result + text.slice(from)
}
