import { FONTS } from '@/core/constants/fonts'

/** How wide the letters of the headings' face are, in shares of their size. */
const WIDTHS: Readonly<Record<string, number>> = { ' ': 0.2, ',': 0.275, '.': 0.275, '-': 0.32 }
const WIDEST = 0.64
const isDigit = /\d/

const widthOf = (text: string) =>
  [...text].reduce((sum, sign) => sum + (isDigit.test(sign) ? 0.513 : (WIDTHS[sign] ?? WIDEST)), 0)

const widest = (texts: readonly string[]) => Math.max(...texts.map(widthOf))

/** The room that each of some amounts has in it when they are written in that size. */
export const sumRoom = (texts: readonly string[], size: number) => Math.ceil(widest(texts) * size)

/** Smaller than this nobody reads an amount: it goes on in the next line instead. */
const LEAST = FONTS.SIZE.small

/** The size in which each of some amounts is read whole: as usual, or smaller where there is less room. */
export function sumSize(texts: readonly string[], room: number, usual: number) {
  const fitting = Math.min(usual, Math.floor(room / widest(texts)))
  return { fontSize: Math.max(fitting, LEAST), isTooLong: fitting < LEAST }
}

/** An amount breaks between its groups, and stays with its unit. */
export const betweenGroups = (amount: string) =>
  amount.replace(/[.,](?=\d{3})/g, '$&\u200b').replaceAll(' ', '\u00a0')
