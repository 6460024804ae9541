import { findAmounts, type MoneyToken } from '@/core/reading/findAmounts'
import { CURRENCY_SIGNS } from '@/core/reading/numberWords'

/** "thịt 80k, rau 25k + trứng 35k and milk 20k. Taxi 50k" */
const MARK = /,\s+|,(?=\p{L})|\s*[+&]\s*|\s+(?:and|then|và|va)\s+|\s*[./–-]\s+(?=\p{L})|\s+\/\s+/giu

const hasWords = (text: string) => /\p{L}/u.test(text)

/** "Đi chợ 215k: cá 90k, thịt 80k, rau 45k", "đi chợ 250k (thịt 150k, cá 100k)" */
function isSummedUp(text: string, [total, ...items]: MoneyToken[]) {
  const sum = items.reduce((all, { value }) => all + value, 0)
  return total?.value === sum && /^(:| *\(| *(bao )?g[ồo]m )/.test(text.slice(total.end))
}

/**
 * Where one payment ends and the next begins, between two amounts. Without a mark the next begins with its
 * amount when the first one did: "30k cafe 20k banh mi", but "cà phê 30k bánh mì 20k".
 */
function findCut(between: string, isAmountFirst: boolean): { end: number; next: number } {
  const marks = Array.from(between.matchAll(MARK))
  const mark = isAmountFirst ? marks.at(-1) : marks[0]
  if (mark) return { end: mark.index, next: mark.index + mark[0].length }
  return isAmountFirst ? { end: between.length, next: between.length } : { end: 0, next: 0 }
}

/** A currency said once holds for all payments: "doctor 50 euro and medicine 8,40". */
function shareCurrency(parts: string[]): string[] {
  const named = parts.map((part) => findAmounts(part)[0]?.currencies?.join())
  const [currency, ...others] = new Set(named.filter((name) => name))
  const [sign] = [...CURRENCY_SIGNS].find(([, meant]) => meant.join() === currency) ?? []
  if (!sign || others.length) return parts
  return parts.map((part, index) =>
    named[index] ? part : part.replace(/(?<= )\d{1,3}([.,]\d\d)?$/, `$& ${sign}`),
  )
}

/** Several payments told in one breath, each with words and an amount of its own. */
export function cutPayments(text: string): string[] {
  const amounts = findAmounts(text)
  const [first] = amounts
  if (!first || amounts.length < 2 || isSummedUp(text, amounts)) return [text]

  const isAmountFirst = !hasWords(text.slice(0, first.start))
  const parts: string[] = []
  let from = 0
  amounts.slice(1).forEach((next, index) => {
    const end = amounts[index]?.end ?? 0
    const cut = findCut(text.slice(end, next.start), isAmountFirst)
    parts.push(text.slice(from, end + cut.end))
    from = end + cut.next
  })
  parts.push(text.slice(from))
  const trimmed = parts.map((part) => part.trim())
  return trimmed.every(hasWords) ? shareCurrency(trimmed) : [text]
}
