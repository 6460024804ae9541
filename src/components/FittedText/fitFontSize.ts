import { FONTS } from '@/core/constants/fonts'

/** The widths of characters in the heading font, relative to the font size. */
const CHARACTER_WIDTHS: Readonly<Record<string, number>> = {
  ' ': 0.2,
  ',': 0.275,
  '.': 0.275,
  '-': 0.32,
}
const MAX_CHARACTER_WIDTH = 0.64
const isDigit = /\d/

const estimateWidth = (text: string) =>
  [...text].reduce(
    (sum, character) =>
      sum +
      (isDigit.test(character) ? 0.513 : (CHARACTER_WIDTHS[character] ?? MAX_CHARACTER_WIDTH)),
    0,
  )

const estimateMaxWidth = (texts: readonly string[]) => Math.max(...texts.map(estimateWidth))

/** Returns the width of the longest text in the given font size. */
export const getRequiredTextWidth = (texts: readonly string[], fontSize: number) =>
  Math.ceil(estimateMaxWidth(texts) * fontSize)

/** The smallest readable font size. Longer amounts wrap instead. */
const MIN_FONT_SIZE = FONTS.SIZE.small

/** Returns the largest font size in which all texts fit, up to the default size. */
export function fitFontSize(texts: readonly string[], availableWidth: number, defaultSize: number) {
  const fittingSize = Math.min(defaultSize, Math.floor(availableWidth / estimateMaxWidth(texts)))
  return { fontSize: Math.max(fittingSize, MIN_FONT_SIZE), isTooLong: fittingSize < MIN_FONT_SIZE }
}

/** Allows a line break after "1," in "1,000 USD", but not before "USD". */
export const allowBreaksBetweenDigitGroups = (amount: string) =>
  amount.replace(/[.,](?=\d{3})/g, '$&\u200b').replaceAll(' ', '\u00a0')
