import { LOOKS } from './looksOf.ts'

// The net that reads messages: how large its parts are, and where the weights of each one stand.
//
// A token is embedded as the mean of its hashed character n-grams; beside that stand features of its number, if it is
// one. A bidirectional GRU reads the tokens. Its states make one vector of the message, by attention pooling and max
// pooling, of which two heads make the logits of its kind and its category; a third head does so for each number, of
// the state at its token. To all logits a linear model over hashed words and bigrams adds its own. `npm run learn`
// trains all of it together.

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

/** So many rows have the tables of the hashed n-grams, and of the hashed words and bigrams. */
export const NGRAM_ROWS = 16_384
export const BIGRAM_ROWS = 8192

export const EMBEDDING = 48
/** Units of the GRU in each direction */
export const UNITS = 80
/** Units of the hidden layer of a head */
const HEAD = 48

/** Features beside the embedding: the looks of a number, and whether the token is glued to the last. */
export const FEATURES = LOOKS + 1
/** What the GRU is shown of a token. */
export const INPUT = EMBEDDING + FEATURES
/** Its states at a token, of both directions. */
export const STATE = 2 * UNITS

/** The matrix of a dense layer, row by row, and behind it the biases. */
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

/** Rows to look up, without biases. */
function placeTable(rows: number, columns: number): Layer {
  const at = end
  end += rows * columns
  return { at, rows, columns }
}

/** For its reset gate, update gate and candidate one after the other: a layer for the input, and one for the state. */
const placeGru = () => [place(3 * UNITS, INPUT), place(3 * UNITS, UNITS)] as const

/** A hidden layer with ReLU, and one that makes the logits. */
const placeHead = (inputs: number, logits: number) =>
  [place(HEAD, inputs), place(logits, HEAD)] as const

export const LAYERS = {
  forward: placeGru(),
  backward: placeGru(),
  attention: [place(1, STATE)],
  kind: placeHead(2 * STATE, KINDS.length),
  category: placeHead(2 * STATE, CATEGORIES.length),
  /** The last logit tells whether the money came in. */
  number: placeHead(STATE + FEATURES, ROLES.length + 1),
} as const

/** From here on the weights are rows of tables. */
export const TABLES_AT = end

export const TABLES = {
  ngrams: placeTable(NGRAM_ROWS, EMBEDDING),
  bigrams: placeTable(BIGRAM_ROWS, KINDS.length + CATEGORIES.length),
  numberBigrams: placeTable(BIGRAM_ROWS, ROLES.length + 1),
}

export const WEIGHTS = end
