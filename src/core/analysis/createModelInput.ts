import { createNumberFeatures } from './createNumberFeatures.ts'
import { findNumbers } from './findNumbers.ts'
import { BIGRAM_ROWS, NGRAM_ROWS, TOKEN_FEATURES } from './modelLayout.ts'
import { normalizeText } from './normalizeText.ts'
import type { NumberInText } from './numberInText.ts'
import { type Piece, TextPieces } from './textPieces.ts'

/** The input of the model. Each word, sign and number of a message is a token. */
export interface ModelInput {
  pieces: TextPieces
  numbers: NumberInText[]
  /** The index of each number's token. */
  numberTokens: number[]
  /** The n-grams of each token, as rows of a lookup table. */
  ngrams: number[][]
  /** The features of each token. They describe its number, if any, and whether there is a space before it. */
  features: Float32Array
  /** The message's words and pairs of words, as rows of a lookup table. */
  bigrams: number[]
  /** The words around each number, as rows of a lookup table. */
  numberBigrams: number[][]
}

/** The maximum number of tokens. The model ignores the rest of a text, because long texts would block the app. */
const MAX_TOKENS = 300

/** Returns the table row of a word or n-gram. The row depends on a hash, so several words can share a row. */
function getRow(key: string, rowCount: number): number {
  let hash = 0x811c9dc5
  for (let at = 0; at < key.length; at++) {
    hash = Math.imul(hash ^ key.charCodeAt(at), 0x01000193)
  }
  // The remainder depends mostly on the lowest bits, so mix the higher bits into them.
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d)
  return ((hash ^ (hash >>> 13)) >>> 0) % rowCount
}

/**
 * Returns a word and its n-grams of three and four letters. Misspelt words share most n-grams with the correct word.
 */
function getNgrams({ kind, text }: Piece): string[] {
  if (kind === 'number') {
    return [`#${text.replace(/\d/g, '0').slice(0, 8)}`, ...(text.length < 4 ? [`=${text}`] : [])]
  }
  if (kind === 'sign') return [text > '\u2600' ? 'emoji' : `sign ${text}`]
  const word = normalizeText(text)
  const bounded = `<${word}>`
  const parts = [`word ${word}`]
  if (word !== text) parts.push(`marked ${text}`)
  for (const length of [3, 4]) {
    for (let at = 0; at + length <= bounded.length; at++) parts.push(bounded.slice(at, at + length))
  }
  return parts
}

/** Returns the words before and after a number. Also combines them with each other and with the number's length. */
function getNumberContext(words: readonly string[], token: number, value: number): string[] {
  // `words` starts with an extra item for the start of the message, so all indexes are shifted by one.
  const [before, after] = [words[token], words[token + 2]]
  const size = String(Math.floor(value)).length
  return [
    `<${before}`,
    `>${after}`,
    `<>${before} ${after}`,
    `< ${before} ${size}`,
    `> ${after} ${size}`,
    `>>${after} ${words[token + 3]}`,
    `<<${words[token - 1]} ${before}`,
  ]
}

/**
 * A word, a sign, or a number with its unit and currency. In the text, it starts at the word or sign with the index
 * `from` and ends before `next`.
 */
interface Token {
  from: number
  next: number
  number?: NumberInText
}

function createTokens(pieces: TextPieces, numbers: readonly NumberInText[]): Token[] {
  const starts = new Map(numbers.map((number) => [number.at, number]))
  const tokens: Token[] = []
  let from = 0
  while (from < pieces.length && tokens.length < MAX_TOKENS) {
    const number = starts.get(from)
    const next = number?.next ?? from + 1
    const { kind, text } = pieces.at(from)
    // "!!!!" is one token.
    const isRepeated = !number && kind === 'sign' && text === pieces.at(from - 1).text
    if (!isRepeated) tokens.push({ from, next, number })
    from = next
  }
  // The model needs at least one token.
  return tokens.length ? tokens : [{ from: 0, next: 1 }]
}

function getNgramRows(pieces: TextPieces, { from, next }: Token): number[] {
  const parts: string[] = []
  for (let at = from; at < next; at++) parts.push(...getNgrams(pieces.at(at)))
  return parts.map((part) => getRow(part, NGRAM_ROWS))
}

function createFeatures(pieces: TextPieces, tokens: readonly Token[]) {
  const numbers = tokens.flatMap(({ number }) => number ?? [])
  const features = new Float32Array(tokens.length * TOKEN_FEATURES)
  tokens.forEach(({ from, number }, token) => {
    const start = token * TOKEN_FEATURES
    if (number)
      features.set(createNumberFeatures(numbers, numbers.indexOf(number), pieces.length), start)
    features[start + TOKEN_FEATURES - 1] = pieces.at(from).isAttached ? 1 : 0
  })
  return features
}

/** Returns all words, and all pairs of neighbouring words. */
const getBigrams = (words: readonly string[]): string[] =>
  words.slice(1).flatMap((word, at) => {
    const pair = `${words[at]} ${word}`
    return at < words.length - 2 ? [word, pair] : [pair]
  })

export function createModelInput(text: string): ModelInput {
  const pieces = new TextPieces(text)
  const numbers = findNumbers(pieces)
  const tokens = createTokens(pieces, numbers)
  const getWord = ({ from, number }: Token) => (number ? '#' : normalizeText(pieces.at(from).text))
  const words = ['^', ...tokens.map(getWord), '$']
  const numberTokens = tokens.flatMap(({ number }, token) => (number ? token : []))
  return {
    pieces,
    numbers,
    numberTokens,
    ngrams: tokens.map((token) => getNgramRows(pieces, token)),
    features: createFeatures(pieces, tokens),
    bigrams: getBigrams(words).map((bigram) => getRow(bigram, BIGRAM_ROWS)),
    numberBigrams: numberTokens.map((token, index) =>
      getNumberContext(words, token, numbers[index]?.value ?? 0).map((context) =>
        getRow(context, BIGRAM_ROWS),
      ),
    ),
  }
}
