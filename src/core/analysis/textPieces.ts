/** A word, a number or a single sign in a text. */
export interface Piece {
  kind: 'word' | 'number' | 'sign'
  /** The text in lower case. Large round numbers are written with separators. */
  text: string
  start: number
  end: number
  /** Whether there is no space before it. */
  isAttached: boolean
}

// Matches signs such as "HK$", numbers such as "1,234.50" and "$.99", words, and single characters. "3..80" is also a
// number, because it is a common typing error.
const PIECE =
  /(?<![\p{L}\d])[A-Za-z]{1,2}\$|(?<![^\s$])\.\d{1,2}(?!\d)|\d+(?:[.,]\d+|\.\.\d\d(?!\d)|['’]\d{3}(?!\d))*|[\p{L}\p{M}]+|[\S\n]/gu

/** Adds separators to a large round number, so that the model treats "350000" like "350.000". */
const groupDigits = (digits: string) =>
  /^[1-9]\d{4,8}$/.test(digits) && /[05]00$/.test(digits)
    ? digits.replace(/\B(?=(\d{3})+$)/g, '.')
    : digits

/** Returned for an index before the start or after the end of the text. */
const EMPTY: Piece = { kind: 'sign', text: '', start: 0, end: 0, isAttached: false }

/** Splits a text into words, numbers and signs, with their positions. */
export class TextPieces {
  readonly length: number
  /**
   * Whether the text contains Vietnamese accents. If so, the user types accents, and a word without them has none.
   */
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
