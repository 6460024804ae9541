import { findAmounts } from './findAmounts.ts'

/** What a message says about a payment. */
export interface AmountAnalysis {
  /** The message without the amount. */
  description: string
  amount: number
  /** What the currency that the message names may be, the usual one first. */
  currencies?: readonly string[]
}

/** The largest amount of a text, and what is left of the text without it. */
export function analyzeAmount(text: string): AmountAnalysis | undefined {
  const [first, ...others] = findAmounts(text)
  if (!first) return undefined
  const { value, start, end, currencies } = others.reduce(
    (largest, next) => (next.value > largest.value ? next : largest),
    first,
  )
  const description = text.slice(0, start) + text.slice(end)
  return {
    amount: value,
    description: description.replace(/\s+/g, ' ').trim(),
    ...(currencies && { currencies }),
  }
}

/** "$12" are dollars of the own kind for somebody who pays in Australian ones. */
export const chooseCurrency = (named: readonly string[] | undefined, own: string): string =>
  named && !named.includes(own) ? (named[0] ?? own) : own

/**
 * The text with every amount as "$" and digits. So a rule finds digits also where the amount is in words,
 * and can tell an amount from other numbers.
 */
export const markAmounts = (text: string): string =>
  findAmounts(text).reduceRight(
    (marked, { value, start, end }) => `${marked.slice(0, start)} $${value} ${marked.slice(end)}`,
    text,
  )
