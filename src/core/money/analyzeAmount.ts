import { findAmounts } from './findAmounts.ts'

/** What a message says about a payment. */
export interface AmountAnalysis {
  /** The message without the amount. */
  description: string
  amount: number
  /** What the currency that the message names may be, the usual one first. */
  currencies?: readonly string[]
}

/** Behind these stands what counts: "six dollars no wait seven", "hết 1tr2, phần mình 300k". */
export const DECIDING = new RegExp(
  `(?<!\\p{L})(?:${[
    'no wait|wait no|i meant?|oops|à nhầm|à không|à quên',
    'my (?:share|part|half)|phần (?:mình|tôi|em|tớ)',
    '(?:so|now)(?= [$£€]?\\d)|(?:giảm|sale) còn',
  ].join('|')})(?!\\p{L})`,
  'giu',
)

/** "900 down from 1200", "80 (was 120)" */
const FORMER = /(\d.*\b(from|was|were|normally|originally|usually)|gốc|instead of) ?$/iu

/** "2 x 11", "35k x2", "4 balls at 2.50 each", "lì xì 5 đứa mỗi đứa 50k" */
function countOf(before: string, after: string): number {
  const times =
    /(?<![\d.,])(\d{1,2}) ?[x×*] ?$/i.exec(before) ?? /^ ?[x×*] ?(\d{1,2})(?![\d.,])/i.exec(after)
  if (times) return Number(times[1])
  const isEach = /^ ?(each|apiece)\b/i.test(after) || /(mỗi|moi) \p{L}+ $/iu.test(before)
  const counted =
    isEach && !/chia|split|\bshare\b/i.test(before) && /(?<![\d.,])\d{1,3}(?= )/.exec(before)
  return counted ? Number(counted[0]) : 1
}

/** The largest amount of a text, and what is left of the text without it. */
export function analyzeAmount(text: string): AmountAnalysis | undefined {
  const found = findAmounts(text)
  const decided = Array.from(text.matchAll(DECIDING)).at(-1)?.index ?? 0
  const deciding = found.filter(
    ({ start }) => start >= decided && !FORMER.test(text.slice(0, start)),
  )
  const [first, ...others] = deciding.length ? deciding : found
  if (!first) return undefined
  const { value, start, end, currencies } = others.reduce(
    (largest, next) => (next.value > largest.value ? next : largest),
    first,
  )
  const behind = text.slice(end)
  const count = countOf(text.slice(0, start), behind)
  // "Ăn trưa 50k!" keeps its mark, and "spotify 65k/tháng" its period, where the word before ends.
  const before = /^[.,!?/]/.test(behind) ? text.slice(0, start).trimEnd() : text.slice(0, start)
  return {
    amount: count > 1 ? Number((count * value).toPrecision(12)) : value,
    description: (before + behind).replace(/\s+/g, ' ').trim().replace(/,$/, ''),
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
export function markAmounts(text: string): string {
  let marked = ''
  let from = 0
  for (const { value, start, end } of findAmounts(text)) {
    marked += `${text.slice(from, start)} $${value} `
    from = end
  }
  return marked + text.slice(from)
}
