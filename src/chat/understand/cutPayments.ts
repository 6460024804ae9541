import { findAmounts } from '@/core/money/findAmounts'

/** "thịt 80k, rau 25k + trứng 35k and milk 20k" */
const BETWEEN_PAYMENTS = /,\s+|,(?=\p{L})|\s*[+&]\s*|\s+(?:and|và|va)\s+/giu

/** Stands for each character of an amount: what looks like a mark within one does not cut it. */
const AMOUNT = '\0'

/** Several payments told in one breath, each with words and an amount of its own. */
export function cutPayments(text: string): string[] {
  const amounts = findAmounts(text)
  if (amounts.length < 2) return [text]

  let masked = ''
  for (const { start, end } of amounts) {
    masked += text.slice(masked.length, start) + AMOUNT.repeat(end - start)
  }
  masked += text.slice(masked.length)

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
  for (const { 0: mark, index } of masked.matchAll(BETWEEN_PAYMENTS)) {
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
  return starts.map((start, index) => text.slice(start, cuts[index]?.end))
}
