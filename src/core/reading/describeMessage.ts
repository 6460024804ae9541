import { findNumbers } from './findNumbers.ts'
import { looksOf } from './looksOf.ts'
import { BIGRAM_ROWS, FEATURES, NGRAM_ROWS } from './netShape.ts'
import { normalizeText } from './normalizeText.ts'
import type { NumberInText } from './numberInText.ts'
import { type Piece, Pieces } from './pieces.ts'

/** A message as the net sees it: one token for each word, sign and number. */
export interface Description {
  pieces: Pieces
  numbers: NumberInText[]
  /** For each number the token that stands for it. */
  numberTokens: number[]
  /** For each token the rows of its character n-grams. */
  ngrams: number[][]
  /** For each token how its number looks, and whether the token is glued to the last. */
  features: Float32Array
  /** The rows of the message's words and bigrams. */
  bigrams: number[]
  /** For each number the rows of the words beside it. */
  numberBigrams: number[][]
}

/** Of a longer text only the beginning is shown to the net. */
const MOST_TOKENS = 300

/** The row of a table in which something is looked up, by its hash. Two things may share one. */
function rowOf(name: string, rows: number): number {
  let hash = 0x811c9dc5
  for (let at = 0; at < name.length; at++) {
    hash = Math.imul(hash ^ name.charCodeAt(at), 0x01000193)
  }
  // The last bits alone mix too little.
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d)
  return ((hash ^ (hash >>> 13)) >>> 0) % rows
}

/** A word counts whole and in n-grams of three and four letters, so a misspelt one is like its kin. */
function nameNgrams({ kind, text }: Piece): string[] {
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

/** What stands beside a number, and how long it is. */
function besideNumber(words: readonly string[], token: number, value: number): string[] {
  // The first word stands for the beginning.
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

/** A word, a sign, or a number with all that belongs to it. */
interface Token {
  from: number
  next: number
  number?: NumberInText
}

function cutIntoTokens(pieces: Pieces, numbers: readonly NumberInText[]): Token[] {
  const starts = new Map(numbers.map((number) => [number.at, number]))
  const tokens: Token[] = []
  let from = 0
  while (from < pieces.length && tokens.length < MOST_TOKENS) {
    const number = starts.get(from)
    const next = number?.next ?? from + 1
    const { kind, text } = pieces.at(from)
    // "!!!!" says no more than "!".
    const isRepeated = !number && kind === 'sign' && text === pieces.at(from - 1).text
    if (!isRepeated) tokens.push({ from, next, number })
    from = next
  }
  // The net has to be shown something.
  return tokens.length ? tokens : [{ from: 0, next: 1 }]
}

function ngramsOf(pieces: Pieces, { from, next }: Token): number[] {
  const parts: string[] = []
  for (let at = from; at < next; at++) parts.push(...nameNgrams(pieces.at(at)))
  return parts.map((part) => rowOf(part, NGRAM_ROWS))
}

function featuresOf(pieces: Pieces, tokens: readonly Token[]) {
  const numbers = tokens.flatMap(({ number }) => number ?? [])
  const features = new Float32Array(tokens.length * FEATURES)
  tokens.forEach(({ from, number }, token) => {
    const start = token * FEATURES
    if (number) features.set(looksOf(numbers, numbers.indexOf(number), pieces.length), start)
    features[start + FEATURES - 1] = pieces.at(from).isGlued ? 1 : 0
  })
  return features
}

/** Each word, and each bigram. */
const bigramsOf = (words: readonly string[]): string[] =>
  words.slice(1).flatMap((word, at) => {
    const pair = `${words[at]} ${word}`
    return at < words.length - 2 ? [word, pair] : [pair]
  })

export function describe(text: string): Description {
  const pieces = new Pieces(text)
  const numbers = findNumbers(pieces)
  const tokens = cutIntoTokens(pieces, numbers)
  const nameOf = ({ from, number }: Token) => (number ? '#' : normalizeText(pieces.at(from).text))
  const words = ['^', ...tokens.map(nameOf), '$']
  const numberTokens = tokens.flatMap(({ number }, token) => (number ? token : []))
  return {
    pieces,
    numbers,
    numberTokens,
    ngrams: tokens.map((token) => ngramsOf(pieces, token)),
    features: featuresOf(pieces, tokens),
    bigrams: bigramsOf(words).map((name) => rowOf(name, BIGRAM_ROWS)),
    numberBigrams: numberTokens.map((token, index) =>
      besideNumber(words, token, numbers[index]?.value ?? 0).map((name) =>
        rowOf(name, BIGRAM_ROWS),
      ),
    ),
  }
}
