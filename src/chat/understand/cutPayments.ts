import { findAmounts } from '@/core/reading/findAmounts'
import { NAMED_DAYS } from '@/core/reading/findDate'
import { CURRENCY_SIGNS } from '@/core/reading/numberWords'

/** Stands for each character of an amount: what looks like a mark within one does not cut it. */
const AMOUNT = '\0'

const listOf = (words: string) =>
  words
    .trim()
    .replace(/\s*,\s*/g, '|')
    .replace(/\s+/g, '\\s+')

/** "thịt 80k, rau 25k + trứng 35k and milk 20k. Taxi 50k" */
const MARKS = String.raw`,\s+|,(?=\p{L})|\s*[+&]\s*|\s+(?:and|và|va)\s+|(?<=\0)\s*[./–-]\s+(?=\p{L})`
const BETWEEN_PAYMENTS = new RegExp(MARKS, 'giu')
/** "cà phê 30k bánh mì 20k" */
const BEHIND_AMOUNTS = new RegExp(String.raw`${MARKS}|(?<=\0)\s+(?=\p{L}|\d+ \p{L}+ \p{L})`, 'giu')
/** "30k cà phê 20k bánh mì" */
const BEFORE_AMOUNTS = new RegExp(String.raw`${MARKS}|(?<=\p{L})\s+(?=\0)`, 'giu')

/** Words that join two amounts: "laptop 15tr giảm còn 12tr", "dinner $50 with $10 tip". */
const JOINING = listOf(`
  giảm, giam, sale, trả trước, tra truoc, cọc, gốc, mỗi, một, trong đó, trong do, lời, lãi, lỗ,
  off, discount, deposit, originally, instead, each, per, an?, with, including, after, before, profit
`)
/** These do so only right before an amount: "phở 50k đưa 100k", "paid $50 got $10 back". */
const LEADING = listOf(`
  đến, tới, lên, len, xuống, xuong, thành, còn, con, lấy, bằng, tổng, tong, cộng, cong, dư, thừa, thối,
  trả, đưa, nợ, là, to, from, of, or, was, were, now, is, got, total, change, left, paid
`)
const BELONG_TOGETHER = new RegExp(
  String.raw`(?<!\p{L})(?:(?:${JOINING})(?!\p{L})|(?:${LEADING})\s+\0)`,
  'iu',
)
/** Several things may be limited at once, and are no payments. */
const LIMIT = /limit|hạn mức|han muc|giới hạn|gioi han/i

/** What ends a payment. */
function marksOf(masked: string): RegExp {
  const text = masked.normalize('NFC').trimStart()
  const firstAmount = text.indexOf(AMOUNT)
  if (LIMIT.test(text) || BELONG_TOGETHER.test(text.slice(firstAmount))) return BETWEEN_PAYMENTS
  return firstAmount === 0 ? BEFORE_AMOUNTS : BEHIND_AMOUNTS
}

/** "Đi chợ 215k: cá 90k, thịt 80k, rau 45k" */
function isSummedUp(text: string, [total, ...items]: { value: number; end: number }[]) {
  const sum = items.reduce((all, { value }) => all + value, 0)
  return total?.value === sum && /^(:| *(bao )?g[ồo]m )/.test(text.slice(total.end))
}

/** "Coffee 5 yesterday, lunch 12": the day is said of the coffee. */
const DAY_BEHIND_AMOUNT = new RegExp(
  String.raw`(?<=\0)\s+(?:${NAMED_DAYS})(?=\s*(?:[,+&.]|$)|\s+(?:and|và|va)\s)`,
  'giu',
)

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
  if (amounts.length < 2 || isSummedUp(text, amounts)) return [text]

  let masked = ''
  for (const { start, end } of amounts) {
    masked += text.slice(masked.length, start) + AMOUNT.repeat(end - start)
  }
  masked += text.slice(masked.length)
  // What a sum is made of: "đi chợ 250k (thịt 150k, cá 100k)".
  masked = masked.replace(/(?<=\0\s*)\([^()]*/g, (items) => '('.repeat(items.length))
  masked = masked.replace(DAY_BEHIND_AMOUNT, (day) => AMOUNT.repeat(day.length))
  const marks = marksOf(masked)

  const cuts: { end: number; next: number }[] = []
  let from = 0
  let hasWords = false
  let hasAmount = false
  function isPaymentUntil(end: number) {
    const part = masked.slice(from, end)
    hasWords ||= /\p{L}/u.test(part)
    hasAmount ||= part.includes(AMOUNT)
    return hasWords && hasAmount
  }
  for (const { 0: mark, index } of masked.matchAll(marks)) {
    const isPayment = isPaymentUntil(index)
    from = index + mark.length
    if (isPayment) {
      cuts.push({ end: index, next: from })
      hasWords = false
      hasAmount = false
    }
  }
  // What is left over belongs to the payment before it.
  if (!isPaymentUntil(text.length)) cuts.pop()

  const starts = [0, ...cuts.map(({ next }) => next)]
  return shareCurrency(starts.map((start, index) => text.slice(start, cuts[index]?.end)))
}
