/** A word, a number or a single sign of a text. */
export interface Piece {
  kind: 'word' | 'number' | 'sign'
  /** The text in lower case. Large numbers have separators. */
  text: string
  start: number
  end: number
  /** Whether there is no space before it. */
  isAttached: boolean
}

// Matches signs such as "HK$", numbers such as "1,234.50" and "$.99", words, and single characters. "3..80" is a typing
// error.
const PIECE =
  /(?<![\p{L}\d])[A-Za-z]{1,2}\$|(?<![^\s$])\.\d{1,2}(?!\d)|\d+(?:[.,]\d+|\.\.\d\d(?!\d)|['’]\d{3}(?!\d))*|[\p{L}\p{M}]+|[\S\n]/gu

/** Adds separators to a round number, so that the model reads "350000" like "350.000". */
const groupDigits = (digits: string) =>
  /^[1-9]\d{4,8}$/.test(digits) && /[05]00$/.test(digits)
    ? digits.replace(/\B(?=(\d{3})+$)/g, '.')
    : digits

/** Returned for indexes before the first or after the last piece. */
const EMPTY: Piece = { kind: 'sign', text: '', start: 0, end: 0, isAttached: false }

/** Splits a text into words, numbers and signs, with their positions. */
export class Pieces {
  readonly length: number
  /** Whether the text contains Vietnamese accents. Then a word without them is really written without. */
  readonly hasAccents: boolean
  private readonly pieces: Piece[]

  constructor(text: string) {
    let end = -1
    this.pieces = Array.from(text.matchAll(PIECE), ({ 0: written, index }) => {
      const isAttached = index === end
      end = index + written.length
      const kind = /\d$/.test(written) ? 'number' : /^\p{L}/u.test(written) ? 'word' : 'sign'
      const piece =
        kind === 'number'
          ? groupDigits(written.replace('..', '.').replace(/['’]/g, ','))
          : written.toLowerCase().normalize('NFC')
      return { kind, text: piece, start: index, end, isAttached }
    })
    this.length = this.pieces.length
    this.hasAccents = this.some(({ text }) => /[à-ỹ]/.test(text))
  }

  some(predicate: (piece: Piece) => boolean) {
    return this.pieces.some(predicate)
  }

  at(index: number): Piece {
    return this.pieces[index] ?? EMPTY
  }
}
