import { normalizeText } from './normalizeText.ts'

/** Finds one way of writing a day. */
export interface DayPattern {
  pattern: RegExp
  /**
   * Converts a match to a timestamp. Returns undefined if the date does not exist. All times are the user's local
   * time, stored as if they were UTC. If `isMonthFirst` is true, "12/5" is 5 December.
   */
  toDate(
    match: readonly (string | undefined)[],
    now: number,
    isMonthFirst: boolean,
  ): number | undefined
}

export const MS_PER_DAY = 86_400_000

/**
 * Returns a pattern that matches any of the words, with or without accents. For example, "hôm qua" also matches "hom
 * qua".
 */
export const createWordGroup = (words: string) =>
  `(?:${[...new Set([...words.split('|'), ...normalizeText(words).split('|')])].join('|')})`

/** Returns a regular expression that matches any of the patterns, but only as whole words. */
export const createWordPattern = (...patterns: string[]) =>
  new RegExp(`(?<![\\p{L}\\d])(?:${patterns.join('|')})(?![\\p{L}\\d])`, 'giu')

/** Matches an optional time of day after a day, as in "yesterday morning". */
export const ENGLISH_TIME_OF_DAY = '(?: (?:morning|afternoon|evening|night))?'
/**
 * Matches the time of day in "sáng hôm qua" (yesterday morning). Does not match "sáng" in "ăn sáng hôm qua"
 * (breakfast yesterday), because the meal must stay in the description.
 */
export const VIETNAMESE_TIME_OF_DAY = `(?<!${createWordGroup('ăn|cơm|bữa')} )${createWordGroup('sáng|trưa|chiều|tối|đêm')} `
