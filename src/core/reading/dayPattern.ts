import { normalizeText } from './normalizeText.ts'

/** Finds one way of writing a day. */
export interface DayPattern {
  words: RegExp
  /**
   * Converts a match of `words` to a timestamp, or undefined if there is no such day. Times are the user's local time,
   * as timestamps of the same time in UTC. With `isMonthFirst`, "12/5" is in December.
   */
  toDate(
    match: readonly (string | undefined)[],
    now: number,
    isMonthFirst: boolean,
  ): number | undefined
}

export const DAY = 86_400_000

/** Returns a group that matches the alternatives with and without accents: "hôm qua", "hom qua". */
export const anyOf = (words: string) =>
  `(?:${[...new Set([...words.split('|'), ...normalizeText(words).split('|')])].join('|')})`

/** Returns an expression that matches one of the patterns as whole words. */
export const wordsOf = (...patterns: string[]) =>
  new RegExp(`(?<![\\p{L}\\d])(?:${patterns.join('|')})(?![\\p{L}\\d])`, 'giu')

/** Matches the time of day in "yesterday morning", which is optional. */
export const MORNING = '(?: (?:morning|afternoon|evening|night))?'
/**
 * Matches the time of day in "sáng hôm qua" (yesterday morning). Excludes "ăn sáng hôm qua" (breakfast yesterday),
 * because the meal must stay in the description.
 */
export const SANG = `(?<!${anyOf('ăn|cơm|bữa')} )${anyOf('sáng|trưa|chiều|tối|đêm')} `
