/** A word, a number or a single sign of a text. */
export interface Piece {
  kind: 'word' | 'number' | 'sign'
  /** In lower case. */
  text: string
  start: number
  end: number
  /** Nothing stands between it and the piece before. */
  isGlued: boolean
}

// "HK$" is one sign, and a number may begin with its decimal mark: "$.99". "3..80" is a slip.
const PIECE =
  /(?<![\p{L}\d])[A-Za-z]{1,2}\$|(?<![^\s$])\.\d{1,2}(?!\d)|\d+(?:[.,]\d+|\.\.\d\d(?!\d)|['’]\d{3}(?!\d))*|[\p{L}\p{M}]+|[\S\n]/gu

/** Money that is written in full says as much as with its marks: "350000" is "350.000". */
const toGroups = (digits: string) =>
  /^[1-9]\d{4,8}$/.test(digits) && /[05]00$/.test(digits)
    ? digits.replace(/\B(?=(\d{3})+$)/g, '.')
    : digits

/** Stands behind the last piece and before the first. */
const NOTHING: Piece = { kind: 'sign', text: '', start: 0, end: 0, isGlued: false }

/** A text in pieces, which say where in it they stand. */
export class Pieces {
  readonly length: number
  /** Whoever writes one word with its marks does so with all of them. */
  readonly isMarked: boolean
  private readonly pieces: Piece[]

  constructor(text: string) {
    let end = -1
    this.pieces = Array.from(text.matchAll(PIECE), ({ 0: written, index }) => {
      const isGlued = index === end
      end = index + written.length
      const kind = /\d$/.test(written) ? 'number' : /^\p{L}/u.test(written) ? 'word' : 'sign'
      const piece =
        kind === 'number'
          ? toGroups(written.replace('..', '.').replace(/['’]/g, ','))
          : written.toLowerCase().normalize('NFC')
      return { kind, text: piece, start: index, end, isGlued }
    })
    this.length = this.pieces.length
    this.isMarked = this.some(({ text }) => /[à-ỹ]/.test(text))
  }

  some(fits: (piece: Piece) => boolean) {
    return this.pieces.some(fits)
  }

  at(index: number): Piece {
    return this.pieces[index] ?? NOTHING
  }
}
