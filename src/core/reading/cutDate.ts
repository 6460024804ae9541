import { analyzeAmount } from './analyzeAmount.ts'
import { findDate } from './findDate.ts'

interface DatedText {
  /** The time of the payment, if the text names its day. Written like `now`. */
  date?: number
  /** The text without the words for the day. */
  dateless: string
}

/**
 * Finds the day on which something was paid, and removes it from the text. `now` is what the writer's clock shows,
 * in milliseconds as if it were in Greenwich.
 */
export function cutDate(text: string, now: number, language?: string): DatedText {
  const day = findDate(text, now, language)
  const dateless = day && text.replace(day.written, ' ').replace(/^[\s,:–-]+/, '')
  // "Groceries march 20" names what they cost.
  const isAmount = dateless && analyzeAmount(text) && !analyzeAmount(dateless)
  return !dateless || isAmount ? { dateless: text } : { date: day.date, dateless }
}
