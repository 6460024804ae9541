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

// The text that is compared just now. A search reads thousands, and makes room for one.
let letters = new Uint16Array(256)
let length = 0
/** For each letter its places in the pattern, and what was found from it on. */
let places = new Int32Array(letters.length)
let found = new Int32Array(letters.length + 1)

function read(text: string) {
  if (text.length > letters.length) {
    letters = new Uint16Array(text.length * 2)
    places = new Int32Array(letters.length)
    found = new Int32Array(letters.length + 1)
  }
  length = 0
  for (let index = 0; index < text.length; index++) {
    const code = text.charCodeAt(index)
    const letter = plainLetters[code] || learn(code)
    if (letter !== NO_LETTER) letters[length++] = letter
  }
}

interface Piece {
  size: number
  /** Where in a text it should stand. */
  start: number
  /** The places of each letter in the piece as bits, of which the lowest is the last place. */
  placesOf: Int32Array
}

/** A number holds only so much of a pattern. The last piece shares letters with the one before. */
function cut(pattern: Uint16Array): Piece[] {
  const count = Math.ceil(pattern.length / LONGEST_PIECE)
  return Array.from({ length: count }, (_, index) => {
    const start = Math.max(0, Math.min(index * LONGEST_PIECE, pattern.length - LONGEST_PIECE))
    const piece = pattern.subarray(start, start + LONGEST_PIECE)
    const placesOf = new Int32Array(0x10000)
    piece.forEach((letter, place) => {
      placesOf[letter] = (placesOf[letter] ?? 0) | (1 << (piece.length - 1 - place))
    })
    return { size: piece.length, start, placesOf }
  })
}

function countBits(bits: number) {
  let count = 0
  for (let rest = bits; rest !== 0; rest &= rest - 1) count++
  return count
}

/**
 * Looks for a piece in the text that was read: first as it is, then with one mistake more in each round,
 * a letter too many, too few or another one. The text is gone through from its end; each letter then has
 * a bit for every end of the piece that stands from there on, and the highest one for all of it.
 */
function search({ size, start, placesOf }: Piece) {
  const whole = 1 << (size - 1)
  const expected = Math.min(start, length)

  let exact = Number.POSITIVE_INFINITY
  let known = 0
  let ends = 0
  found[length] = 0
  for (let at = length - 1; at >= 0; at--) {
    const here = placesOf[letters[at] ?? 0] ?? 0
    places[at] = here
    known |= here
    ends = ((ends << 1) | 1) & here
    found[at] = ends
    if (ends & whole && at >= expected) exact = at
  }
  // Most texts lack too many letters to be worth another round.
  if ((size - countBits(known)) / size > THRESHOLD) return { isFound: false, score: 1 }

  let isFound = false
  let score = 1
  let limit = Math.min(THRESHOLD, (exact - expected) / DISTANCE)
  let reach = length
  for (let mistakes = 0; mistakes < size && mistakes / size <= limit; mistakes++) {
    const cost = mistakes / size
    while (reach > 0 && cost + reach / DISTANCE > limit) reach--
    const last = Math.min(expected + reach + size, length)
    let first = Math.max(0, expected - reach)
    let next = mistakes && (found[last] ?? 0)
    ends = (1 << mistakes) - 1
    found[last] = ends
    for (let at = last - 1; at >= first; at--) {
      const before = found[at] ?? 0
      ends = ((ends << 1) | 1) & (places[at] ?? 0)
      if (mistakes > 0) ends |= ((next | before) << 1) | 1 | next
      next = before
      found[at] = ends
      if ((ends & whole) === 0) continue
      score = cost + Math.abs(expected - at) / DISTANCE
      if (score > limit) continue
      isFound = true
      limit = score
      // Nothing further on comes closer.
      first = Math.max(0, 2 * expected - at - 1)
      if (at <= expected) {
        found.fill(0, 0, at)
        break
      }
    }
  }
  return { isFound, score: Math.max(CLOSEST, score) }
}

/** Tells how far texts are from a pattern, case and accents aside: from 0, the pattern itself, to 1. */
export function createMatcher(pattern: string) {
  read(pattern)
  const wanted = letters.slice(0, length)
  const pieces = cut(wanted)
  const isWanted = () =>
    length === wanted.length && wanted.every((letter, at) => letter === letters[at])

  return (text: string) => {
    read(text)
    if (isWanted()) return 0
    let isAnyFound = false
    let sum = 0
    for (const piece of pieces) {
      const { isFound, score } = search(piece)
      isAnyFound ||= isFound
      sum += score
    }
    return isAnyFound ? sum / pieces.length : 1
  }
}
