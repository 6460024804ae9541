import { FONTS } from '@/core/constants/fonts'

/** How wide the letters of the headings' face are, in shares of their size. */
const WIDTHS: Readonly<Record<string, number>> = { ' ': 0.2, ',': 0.275, '.': 0.275 }
const WIDEST = 0.64
const isDigit = /\d/

const widthOf = (text: string) =>
  [...text].reduce((sum, sign) => sum + (isDigit.test(sign) ? 0.513 : (WIDTHS[sign] ?? WIDEST)), 0)

/** The size in which each of some amounts is read whole: as usual, or smaller where there is less room. */
export function sumSize(texts: readonly string[], room: number, usual: number = FONTS.SIZE.h4) {
  const longest = Math.max(...texts.map(widthOf))
  return Math.min(usual, Math.floor(room / longest))
}
