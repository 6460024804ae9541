import { BETWEEN_PAYMENTS } from '@/core/reading/betweenPayments'
import { CURRENCY_SIGNS } from '@/core/reading/numberWords'
import { type MoneyToken, readMessage } from '@/core/reading/readMessage'

const hasWords = (text: string) => /\p{L}|[\u2600-\u{1faff}]/u.test(text)

/**
 * Where one payment ends and the next begins, between two amounts. Without a mark the next begins with its
 * amount when the first one did: "30k cafe 20k banh mi", but "cà phê 30k bánh mì 20k".
 */
function findCut(between: string, isAmountFirst: boolean): { end: number; next: number } {
  const marks = Array.from(between.matchAll(BETWEEN_PAYMENTS))
  const mark = isAmountFirst ? marks.at(-1) : marks[0]
  if (mark) return { end: mark.index, next: mark.index + mark[0].length }
  return isAmountFirst ? { end: between.length, next: between.length } : { end: 0, next: 0 }
}

/** A currency said once holds for all payments: "doctor 50 euro and medicine 8,40". */
function shareCurrency(parts: string[], amounts: readonly MoneyToken[]): string[] {
  const named = amounts.map(({ currencies }) => currencies?.join())
  const [currency, ...others] = new Set(named.filter((name) => name))
  const [sign] = [...CURRENCY_SIGNS].find(([, meant]) => meant.join() === currency) ?? []
  if (!sign || others.length) return parts
  return parts.map((part, index) =>
    named[index] ? part : part.replace(/(?<= )\d{1,3}([.,]\d\d)?$/, `$& ${sign}`),
  )
}

/** "Taxi 14k and 16k" are two rides: what has no words of its own is for the same as what is before it. */
function shareWords(parts: string[], amounts: readonly string[]): string[] {
  let words = ''
  return parts.map((part, index) => {
    const [before = '', behind = ''] = part.split(amounts[index] ?? '', 2)
    if (!hasWords(before + behind)) return `${words} ${part}`.trim()
    words = before.trim()
    return part
  })
}

/** Several payments told in one breath, each with an amount of its own. */
export function cutPayments(text: string): string[] {
  const { prices } = readMessage(text)
  const [first, ...others] = prices
  if (!first || !others.length) return [text]

  const isAmountFirst = !hasWords(text.slice(0, first.start))
  const parts: string[] = []
  let from = 0
  others.forEach((next, index) => {
    const end = prices[index]?.end ?? 0
    const cut = findCut(text.slice(end, next.start), isAmountFirst)
    parts.push(text.slice(from, end + cut.end))
    from = end + cut.next
  })
  parts.push(text.slice(from))
  const trimmed = parts.map((part) => part.trim())
  const amounts = prices.map(({ start, end }) => text.slice(start, end))
  return shareCurrency(shareWords(trimmed, amounts), prices)
}
