import { LOOKS } from './looksOf.ts'

// The net that reads messages, in numbers: how large its parts are, and where each one's weights stand.

/** What a message asks for, by the names of the intents. */
export const KINDS = [
  'ADD_EXPENSE',
  'ADD_INCOME',
  'LIST',
  'REPORT_TRANSACTIONS',
  'UPDATE',
  'DELETE',
  'HELP',
  'CANCEL',
  'MISC',
] as const

/** What a payment is for. */
export const CATEGORIES = [
  'necessities',
  'play',
  'education',
  'financial-freedom',
  'long-term',
  'give',
  'active-income',
  'passive-income',
] as const

/**
 * What a number is: of "4 balls at 2.50 each" the four count, and each costs 2.50. What was "less" comes off
 * the price: "paid with a 50, got 13 back". And so many share it: "240 between the 4 of us".
 */
export const ROLES = ['none', 'price', 'each', 'count', 'less', 'sharers'] as const

/** So many rows have the tables in which words and their parts are looked up, and pairs of words. */
export const LETTER_ROWS = 16_384
export const PAIR_ROWS = 8192

export const WORD = 48
export const HIDDEN = 80
const JUDGE = 48

/** What stands for a piece of the message: its letters, how it looks, and whether it is glued to the last. */
export const INPUT = WORD + LOOKS + 1
/** What has been read up to a piece from both sides. */
export const READ = 2 * HIDDEN

/** A matrix, and behind it one more weight for each of its rows. */
export interface Layer {
  at: number
  rows: number
  columns: number
}

let end = 0
function place(rows: number, columns: number): Layer {
  const at = end
  end += rows * (columns + 1)
  return { at, rows, columns }
}

/** Rows to look up; these have no further weight. */
function placeTable(rows: number, columns: number): Layer {
  const at = end
  end += rows * columns
  return { at, rows, columns }
}

/** Two layers, the second of which judges what the first has made of it. */
const placeJudge = (columns: number, answers: number) => [
  place(JUDGE, columns),
  place(answers, JUDGE),
]

export const LAYERS = {
  forwardInput: place(3 * HIDDEN, INPUT),
  forwardState: place(3 * HIDDEN, HIDDEN),
  backwardInput: place(3 * HIDDEN, INPUT),
  backwardState: place(3 * HIDDEN, HIDDEN),
  attention: place(1, READ),
  kind: placeJudge(2 * READ, KINDS.length),
  category: placeJudge(2 * READ, CATEGORIES.length),
  /** The last answer tells whether the money came in. */
  number: placeJudge(READ + LOOKS + 1, ROLES.length + 1),
} as const

/** From here on the weights are rows of tables. */
export const TABLES_AT = end

export const TABLES = {
  letters: placeTable(LETTER_ROWS, WORD),
  sentencePairs: placeTable(PAIR_ROWS, KINDS.length + CATEGORIES.length),
  numberPairs: placeTable(PAIR_ROWS, ROLES.length + 1),
}

export const WEIGHTS = end
