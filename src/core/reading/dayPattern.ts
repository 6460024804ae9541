import { normalizeText } from './normalizeText.ts'

/** A way to name a day. */
export interface DayPattern {
  words: RegExp
  /**
   * The day by what the groups have found, and nothing for what is none. Times are what the writer's clock
   * shows, in milliseconds as if it stood in Greenwich. Who writes English puts the month first.
   */
  toDate(
    found: readonly (string | undefined)[],
    now: number,
    isMonthFirst: boolean,
  ): number | undefined
}

export const DAY = 86_400_000

/** Finds one of the words. Vietnamese is often typed without marks: "hôm qua", "hom qua" */
export const anyOf = (words: string) =>
  `(?:${[...new Set([...words.split('|'), ...normalizeText(words).split('|')])].join('|')})`

/** Finds the words everywhere, but not within others. */
export const wordsOf = (...patterns: string[]) =>
  new RegExp(`(?<![\\p{L}\\d])(?:${patterns.join('|')})(?![\\p{L}\\d])`, 'giu')

/** "Yesterday morning" */
export const MORNING = '(?: (?:morning|afternoon|evening|night))?'
/** "Sáng hôm qua". Behind "ăn" it is a meal, and stays in the note: "ăn sáng hôm qua". */
export const SANG = `(?<!${anyOf('ăn|cơm|bữa')} )${anyOf('sáng|trưa|chiều|tối|đêm')} `
