import { removeAccents } from './text'

/** The maximum distance of a match. 0 accepts only exact matches, 1 accepts anything. */
const THRESHOLD = 0.7
/** The number of letters by which a match can be shifted before its distance reaches 1. */
const DISTANCE = 300
/** The minimum distance of a match in a longer text. Only an exact match of the whole text has distance 0. */
const MIN_DISTANCE = 0.001
/** Long patterns are split into pieces, because each letter uses one bit of a 32-bit number. */
const MAX_PIECE_LENGTH = 32

/** Maps character codes to lower-case letters without accents. Filled on demand by `addPlainLetter`. */
const plainLetters = new Uint16Array(0x10000)
/** Marks combining accents, which are ignored. */
const NO_LETTER = 1

function addPlainLetter(code: number) {
  const plain = removeAccents(String.fromCharCode(code).toLowerCase())
  const letter = plain.length > 1 ? code : plain.charCodeAt(0) || NO_LETTER
  plainLetters[code] = letter
  return letter
}

function toLetters(text: string) {
  const letters: number[] = []
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index)
    const letter = plainLetters[code] || addPlainLetter(code)
    if (letter !== NO_LETTER) letters.push(letter)
  }
  return letters
}

interface Piece {
  size: number
  /** The position of the piece in the pattern. */
  start: number
  /** A bit mask of the positions of each letter in the piece. The lowest bit is the last position. */
  letterMasks: Int32Array
}

/** Splits a pattern into pieces that fit into a 32-bit number. The last piece may overlap the one before. */
function splitPattern(pattern: readonly number[]): Piece[] {
  const count = Math.ceil(pattern.length / MAX_PIECE_LENGTH)
  return Array.from({ length: count }, (_, index) => {
    const start = Math.max(0, Math.min(index * MAX_PIECE_LENGTH, pattern.length - MAX_PIECE_LENGTH))
    const piece = pattern.slice(start, start + MAX_PIECE_LENGTH)
    const letterMasks = new Int32Array(0x10000)
    piece.forEach((letter, place) => {
      letterMasks[letter] = (letterMasks[letter] ?? 0) | (1 << (piece.length - 1 - place))
    })
    return { size: piece.length, start, letterMasks }
  })
}

/**
 * Returns the distance of the best match of a piece, from 0 to 1. Stops at the first match that is at most
 * `goodEnough`. The distance grows with the number of edits (inserted, deleted and replaced letters) and
 * with the shift from the expected position.
 *
 * This is Myers' bit-parallel algorithm for approximate matching, in Hyyrö's version. It goes through the
 * text backwards, and `edits` belongs to the best match that starts at the current letter. Instead of the
 * full edit-distance matrix it keeps only the current column, as two bit masks: the rows whose value is one
 * higher, and those whose value is one lower, than in the row above.
 */
function measurePiece({ size, start, letterMasks }: Piece, text: string, goodEnough: number) {
  const lastRow = 1 << (size - 1)
  const expected = Math.min(start, text.length)
  let [higher, lower] = [-1, 0]
  let edits = size
  // The score as a whole number, which is faster to compare.
  let cost = Number.MAX_SAFE_INTEGER
  let score = 1
  for (let at = text.length - 1; at >= 0 && score > goodEnough; at--) {
    const code = text.charCodeAt(at)
    const letter = plainLetters[code] || addPlainLetter(code)
    if (letter === NO_LETTER) continue
    const letterMask = letterMasks[letter] ?? 0
    const same = ((((letterMask & higher) + higher) | 0) ^ higher) | letterMask | lower
    const increased = lower | ~(same | higher)
    const decreased = same & higher
    if (increased & lastRow) edits++
    else if (decreased & lastRow) edits--
    higher = (decreased << 1) | ~(same | (increased << 1))
    lower = same & (increased << 1)
    const shift = Math.abs(expected - at)
    const newCost = edits * DISTANCE + shift * size
    if (newCost >= cost) continue
    cost = newCost
    score = edits / size + shift / DISTANCE
  }
  return score > THRESHOLD ? 1 : Math.max(MIN_DISTANCE, score)
}

/** Whether the text continues at `start` with the letters of a word after its first letter. */
function continuesWith(text: string, start: number, word: readonly number[]) {
  let matchedCount = 1
  for (let at = start; matchedCount < word.length && at < text.length; at++) {
    const code = text.charCodeAt(at)
    const letter = plainLetters[code] || addPlainLetter(code)
    if (letter === NO_LETTER) continue
    if (letter !== word[matchedCount]) return false
    matchedCount++
  }
  return matchedCount === word.length
}

function containsWord(text: string, word: readonly number[]) {
  const [first] = word
  for (let at = 0; at < text.length; at++) {
    const code = text.charCodeAt(at)
    const letter = plainLetters[code] || addPlainLetter(code)
    if (letter === first && continuesWith(text, at + 1, word)) return true
  }
  return false
}

/** Creates functions that compare texts with a pattern. They ignore case and accents. */
export function createFuzzyMatcher(pattern: string) {
  const letters = toLetters(pattern)
  const joinedLetters = letters.join()
  const pieces = splitPattern(letters)
  const words = pattern.trim().split(/\s+/).map(toLetters)

  return {
    /**
     * One function for each word of the pattern. It returns whether a text contains the word, also inside a
     * longer word.
     */
    words: words.map((word) => (text: string) => containsWord(text, word)),
    isLike: (text: string) => pieces.some((piece) => measurePiece(piece, text, THRESHOLD) < 1),
    /** Returns the distance of a text from the pattern, from 0 (equal) to 1 (not similar). */
    getDistance: (text: string) =>
      text.length < 2 * pattern.length && toLetters(text).join() === joinedLetters
        ? 0
        : pieces.reduce((sum, piece) => sum + measurePiece(piece, text, 0), 0) / pieces.length,
  }
}
