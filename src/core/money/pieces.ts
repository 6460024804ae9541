/** A number, a word or a single sign. */
export interface Piece {
  text: string
  start: number
  end: number
  isNumber: boolean
  /** Nothing stands between it and the piece before. */
  isGlued: boolean
}

const PIECE = /\d+(?:[.,]\d+)*|[\p{L}\p{M}]+|\S/gu

/** A text as pieces, which say where they stand in it. */
export function cutIntoPieces(text: string): Piece[] {
  let end = -1
  return Array.from(text.matchAll(PIECE), ({ 0: written, index }) => {
    const isGlued = index === end
    end = index + written.length
    const isNumber = /^\d/.test(written)
    const piece = isNumber ? written : written.toLowerCase().normalize('NFC')
    return { text: piece, start: index, end, isNumber, isGlued }
  })
}

/** Empty behind the end. */
export const textAt = (pieces: Piece[], at: number) => pieces[at]?.text ?? ''
