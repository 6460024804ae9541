import { analyzeAmount } from './analyzeAmount.ts'
import { findDate } from './findDate.ts'

interface DatedText {
  /** The time of the payment in the same form as `now`. Undefined if the text contains no day. */
  date?: number
  /** The text without the day. */
  dateless: string
}

/**
 * Finds the day on which something was paid, and removes it from the text. `now` is the user's local time, as a
 * timestamp of the same time in UTC.
 */
export function cutDate(text: string, now: number, language?: string): DatedText {
  const day = findDate(text, now, language)
  const dateless = day && text.replace(day.written, ' ').replace(/^[\s,:–-]+/, '')
  // In "groceries march 20", the number is the only amount, so it is not a date.
  const isAmount = dateless && analyzeAmount(text) && !analyzeAmount(dateless)
  return !dateless || isAmount ? { dateless: text } : { date: day.date, dateless }
}
