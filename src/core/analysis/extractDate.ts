import { analyzeAmount } from './analyzeAmount.ts'
import { findDate } from './findDate.ts'

interface DatedText {
  /** The time of the payment, in the same time zone as `now`. Undefined if the text names no day. */
  date?: number
  /** The text without the day. */
  dateless: string
}

/**
 * Finds the date of a payment, and removes it from the text. `now` is the user's local time, stored as if it were
 * UTC.
 */
export function extractDate(text: string, now: number, language?: string): DatedText {
  const day = findDate(text, now, language)
  const dateless = day && text.replace(day.written, ' ').replace(/^[\s,:–-]+/, '')
  // In "groceries march 20", 20 is the only possible amount, so "march 20" is not a date.
  const isAmount = dateless && analyzeAmount(text) && !analyzeAmount(dateless)
  return !dateless || isAmount ? { dateless: text } : { date: day.date, dateless }
}
