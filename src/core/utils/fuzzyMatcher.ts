import { removeAccents } from './text'

/** 0 is the pattern itself, 1 is anything. */
const THRESHOLD = 0.7
/** A match that is so many letters away from its place is worth nothing. */
const DISTANCE = 300
/** Only the pattern itself comes closer. */
const CLOSEST = 0.001
/** As many letters as a number has bits. */
const LONGEST_PIECE = 32

/** Letters by their codes as they are compared, small and without accents: learnt as they appear. */
const plainLetters = new Uint16Array(0x10000)
/** An accent that was typed behind its letter. */
const NO_LETTER = 1

function learn(code: number) {
  const plain = removeAccents(String.fromCharCode(code).toLowerCase())
  const letter = plain.length > 1 ? code : plain.charCodeAt(0) || NO_LETTER
  plainLetters[code] = letter
  return letter
}

function toLetters(text: string) {
  const letters: number[] = []
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index)
    const letter = plainLetters[code] || learn(code)
    if (letter !== NO_LETTER) letters.push(letter)
  }
  return letters
}

interface Piece {
  size: number
  /** Where in a text it should stand. */
  start: number
  /** The places of each letter in the piece as bits, of which the lowest is the last place. */
  placesOf: Int32Array
}

/** A number holds only so much of a pattern. The last piece shares letters with the one before. */
function cut(pattern: readonly number[]): Piece[] {
  const count = Math.ceil(pattern.length / LONGEST_PIECE)
  return Array.from({ length: count }, (_, index) => {
    const start = Math.max(0, Math.min(index * LONGEST_PIECE, pattern.length - LONGEST_PIECE))
    const piece = pattern.slice(start, start + LONGEST_PIECE)
    const placesOf = new Int32Array(0x10000)
    piece.forEach((letter, place) => {
      placesOf[letter] = (placesOf[letter] ?? 0) | (1 << (piece.length - 1 - place))
    })
    return { size: piece.length, start, placesOf }
  })
}

/**
 * How far the best match of a piece is, or the first that is close `enough`. Each letter too many, too few
 * or another one is a mistake, and its way from where it should stand counts too.
 *
 * This is Myers' bit-parallel algorithm for approximate matching, in Hyyrö's form. The text is gone
 * through from its end, and `mistakes` are those of the best match that begins at each letter. Of the
 * table with a row for each letter of the piece, which one would draw up for that, only a column is kept,
 * as bits: whether a number in it is one higher or one lower than that above it.
 */
function search({ size, start, placesOf }: Piece, text: string, enough: number) {
  const lastRow = 1 << (size - 1)
  const expected = Math.min(start, text.length)
  let [higher, lower] = [-1, 0]
  let mistakes = size
  // The score without fractions, which is quicker to compare.
  let cost = Number.MAX_SAFE_INTEGER
  let score = 1
  for (let at = text.length - 1; at >= 0 && score > enough; at--) {
    const code = text.charCodeAt(at)
    const letter = plainLetters[code] || learn(code)
    if (letter === NO_LETTER) continue
    const here = placesOf[letter] ?? 0
    const same = ((((here & higher) + higher) | 0) ^ higher) | here | lower
    const grown = lower | ~(same | higher)
    const shrunk = same & higher
    if (grown & lastRow) mistakes++
    else if (shrunk & lastRow) mistakes--
    higher = (shrunk << 1) | ~(same | (grown << 1))
    lower = same & (grown << 1)
    const way = Math.abs(expected - at)
    const costHere = mistakes * DISTANCE + way * size
    if (costHere >= cost) continue
    cost = costHere
    score = mistakes / size + way / DISTANCE
  }
  return score > THRESHOLD ? 1 : Math.max(CLOSEST, score)
}

/** Whether a text goes on with the letters of a word after the first one. */
function goesOn(text: string, start: number, word: readonly number[]) {
  let found = 1
  for (let at = start; found < word.length && at < text.length; at++) {
    const code = text.charCodeAt(at)
    const letter = plainLetters[code] || learn(code)
    if (letter === NO_LETTER) continue
    if (letter !== word[found]) return false
    found++
  }
  return found === word.length
}

function holds(text: string, word: readonly number[]) {
  const [first] = word
  for (let at = 0; at < text.length; at++) {
    const code = text.charCodeAt(at)
    const letter = plainLetters[code] || learn(code)
    if (letter === first && goesOn(text, at + 1, word)) return true
  }
  return false
}

/** Compares texts with a pattern, case and accents aside. */
export function createMatcher(pattern: string) {
  const letters = toLetters(pattern)
  const wanted = letters.join()
  const pieces = cut(letters)
  const words = pattern.trim().split(/\s+/).map(toLetters)

  return {
    /** For each word of the pattern, whether a text holds it, if only as a part of another. */
    words: words.map((word) => (text: string) => holds(text, word)),
    isLike: (text: string) => pieces.some((piece) => search(piece, text, THRESHOLD) < 1),
    /** From 0, the pattern itself, to 1, which is nothing alike. */
    distanceOf: (text: string) =>
      text.length < 2 * pattern.length && toLetters(text).join() === wanted
        ? 0
        : pieces.reduce((sum, piece) => sum + search(piece, text, 0), 0) / pieces.length,
  }
}
