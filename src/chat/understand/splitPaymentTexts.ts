import { analyzeText, type MoneyToken } from '@/core/analysis/analyzeText'
import { CURRENCY_SIGNS } from '@/core/analysis/numberWords'
import { PAYMENT_SEPARATORS } from '@/core/analysis/paymentSeparators'

const hasWords = (text: string) => /\p{L}|[\u2600-\u{1faff}]/u.test(text)

/**
 * Finds where one payment ends and the next one starts in the text between two amounts. Without a separator, this
 * depends on the position of the amounts. They come first in "30k cafe 20k banh mi", and last in "cafe 30k banh mi
 * 20k".
 */
function findSplit(between: string, isAmountFirst: boolean): { end: number; next: number } {
  const separators = Array.from(between.matchAll(PAYMENT_SEPARATORS))
  const separator = isAmountFirst ? separators.at(-1) : separators[0]
  if (separator) return { end: separator.index, next: separator.index + separator[0].length }
  return isAmountFirst ? { end: between.length, next: between.length } : { end: 0, next: 0 }
}

/** If only one payment names a currency, adds it to the others, as in "doctor 50 euro and medicine 8,40". */
function shareCurrency(parts: string[], amounts: readonly MoneyToken[]): string[] {
  const currencies = amounts.map(({ currencies }) => currencies?.join())
  const [currency, ...others] = new Set(currencies.filter((name) => name))
  const [sign] = [...CURRENCY_SIGNS].find(([, meant]) => meant.join() === currency) ?? []
  if (!sign || others.length) return parts
  return parts.map((part, index) =>
    currencies[index] ? part : part.replace(/(?<= )\d{1,3}([.,]\d\d)?$/, `$& ${sign}`),
  )
}

/** If a payment has no description, copies that of the previous payment: "taxi 14k and 16k" are two taxi rides. */
function shareDescription(parts: string[], amounts: readonly string[]): string[] {
  let description = ''
  return parts.map((part, index) => {
    const [before = '', after = ''] = part.split(amounts[index] ?? '', 2)
    if (!hasWords(before + after)) return `${description} ${part}`.trim()
    description = before.trim()
    return part
  })
}

/**
 * Splits a text into one text for each payment. For example, "taxi 14k, lunch 80k" becomes "taxi 14k" and "lunch
 * 80k".
 */
export function splitPaymentTexts(text: string): string[] {
  const { prices } = analyzeText(text)
  const [first, ...others] = prices
  if (!first || !others.length) return [text]

  const isAmountFirst = !hasWords(text.slice(0, first.start))
  const parts: string[] = []
  let from = 0
  others.forEach((next, index) => {
    const end = prices[index]?.end ?? 0
    const split = findSplit(text.slice(end, next.start), isAmountFirst)
    parts.push(text.slice(from, end + split.end))
    from = end + split.next
  })
  parts.push(text.slice(from))
  const trimmed = parts.map((part) => part.trim())
  const amounts = prices.map(({ start, end }) => text.slice(start, end))
  return shareCurrency(shareDescription(trimmed, amounts), prices)
}
