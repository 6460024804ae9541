import { NUMBER_FEATURES } from './createNumberFeatures.ts'

// The layers of the model that analyzes messages, and the positions of their weights:
//
// 1. Each token is embedded as the mean of its hashed character n-grams. Numbers also have features.
// 2. A bidirectional GRU processes the tokens.
// 3. Attention pooling and max pooling combine its states into one vector for the message.
// 4. Two heads predict the kind and the category of the message from this vector. A third head predicts the role of
//    each number from the state of its token.
// 5. A linear model over hashed words and pairs of words adds its logits to those of the heads.
//
// `npm run train` trains all parts together.

/** The kinds of messages that the model distinguishes. They have the same names as the intents. */
export const MESSAGE_KINDS = [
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

/** The categories of payments. */
export const PAYMENT_CATEGORIES = [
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
 * The roles that a number can have. In "4 balls at 2.50 each", 4 is a "count", and 2.50 is the price of "each". In
 * "paid with a 50, got 13 back", 13 is subtracted ("less"). In "240 between the 4 of us", 4 is the number of
 * "sharers".
 */
export const NUMBER_ROLES = ['none', 'price', 'each', 'count', 'less', 'sharers'] as const

/** The number of rows for hashed n-grams. */
export const NGRAM_ROWS = 16_384
/** The number of table rows for words and pairs of words. A hash assigns each of them to a row. */
export const BIGRAM_ROWS = 8192

/** The size of a token's embedding. */
export const EMBEDDING_SIZE = 48
/** The number of GRU units in each direction. */
export const GRU_UNITS = 80
/** The size of the hidden layer of each head. */
const HEAD = 48

/** The number of features of a token. They describe its number, and whether there is a space before it. */
export const TOKEN_FEATURES = NUMBER_FEATURES + 1
/** The size of the GRU's input for each token. */
export const GRU_INPUT_SIZE = EMBEDDING_SIZE + TOKEN_FEATURES
/** The size of the GRU's state for each token, in both directions. */
export const STATE_SIZE = 2 * GRU_UNITS

/**
 * The position of a dense layer in the array of all weights. The matrix starts at index `at`, and the biases follow
 * it.
 */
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

/** Reserves space for a lookup table, which has no biases. */
function placeTable(rows: number, columns: number): Layer {
  const at = end
  end += rows * columns
  return { at, rows, columns }
}

/**
 * Reserves space for a GRU. One layer processes the input, the other one the state. Each contains the weights of the
 * reset gate, the update gate and the candidate.
 */
const placeGru = () =>
  [place(3 * GRU_UNITS, GRU_INPUT_SIZE), place(3 * GRU_UNITS, GRU_UNITS)] as const

/** Reserves space for a hidden layer with ReLU, and for the layer after it, which returns logits. */
const placeHead = (inputs: number, logits: number) =>
  [place(HEAD, inputs), place(logits, HEAD)] as const

export const LAYERS = {
  forward: placeGru(),
  backward: placeGru(),
  attention: [place(1, STATE_SIZE)],
  kind: placeHead(2 * STATE_SIZE, MESSAGE_KINDS.length),
  category: placeHead(2 * STATE_SIZE, PAYMENT_CATEGORIES.length),
  /** The last logit is that of income. */
  number: placeHead(STATE_SIZE + TOKEN_FEATURES, NUMBER_ROLES.length + 1),
} as const

/** The index of the first table. All layers are stored before the tables. */
export const TABLES_START = end

export const TABLES = {
  ngrams: placeTable(NGRAM_ROWS, EMBEDDING_SIZE),
  bigrams: placeTable(BIGRAM_ROWS, MESSAGE_KINDS.length + PAYMENT_CATEGORIES.length),
  numberBigrams: placeTable(BIGRAM_ROWS, NUMBER_ROLES.length + 1),
}

/** The total number of weights. */
export const WEIGHT_COUNT = end
