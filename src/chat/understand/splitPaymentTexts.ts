import { BETWEEN_PAYMENTS } from '@/core/reading/betweenPayments'
import { CURRENCY_SIGNS } from '@/core/reading/numberWords'
import { type MoneyToken, readMessage } from '@/core/reading/readMessage'

const hasWords = (text: string) => /\p{L}|[\u2600-\u{1faff}]/u.test(text)

/**
 * Finds where one payment ends and the next starts in the text between two amounts. Without a separator, this
 * depends on the order: "30k cafe 20k banh mi" has the amounts first, "cà phê 30k bánh mì 20k" last.
 */
function findSplit(between: string, isAmountFirst: boolean): { end: number; next: number } {
  const separators = Array.from(between.matchAll(BETWEEN_PAYMENTS))
  const separator = isAmountFirst ? separators.at(-1) : separators[0]
  if (separator) return { end: separator.index, next: separator.index + separator[0].length }
  return isAmountFirst ? { end: between.length, next: between.length } : { end: 0, next: 0 }
}

/** Adds the currency to all payments if the text names only one: "doctor 50 euro and medicine 8,40". */
function shareCurrency(parts: string[], amounts: readonly MoneyToken[]): string[] {
  const currencies = amounts.map(({ currencies }) => currencies?.join())
  const [currency, ...others] = new Set(currencies.filter((name) => name))
  const [sign] = [...CURRENCY_SIGNS].find(([, meant]) => meant.join() === currency) ?? []
  if (!sign || others.length) return parts
  return parts.map((part, index) =>
    currencies[index] ? part : part.replace(/(?<= )\d{1,3}([.,]\d\d)?$/, `$& ${sign}`),
  )
}

/** Adds the words of the previous payment to one without any: "taxi 14k and 16k" are two taxi rides. */
function shareDescription(parts: string[], amounts: readonly string[]): string[] {
  let description = ''
  return parts.map((part, index) => {
    const [before = '', after = ''] = part.split(amounts[index] ?? '', 2)
    if (!hasWords(before + after)) return `${description} ${part}`.trim()
    description = before.trim()
    return part
  })
}

/** Splits a text into its payments, each with its amount: "thịt 80k, rau 25k". */
export function splitPaymentTexts(text: string): string[] {
  const { prices } = readMessage(text)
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
