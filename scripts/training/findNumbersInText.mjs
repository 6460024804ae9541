import './resolveAppImports.mjs'

const { findNumbers } = await import('../../src/core/analysis/findNumbers.ts')
const { TextPieces } = await import('../../src/core/analysis/textPieces.ts')

/** Returns the numbers of a text with their positions. `endOfDigits` excludes the unit or currency after the digits. */
export function findNumbersInText(text) {
  const pieces = new TextPieces(text)
  return findNumbers(pieces).map((number) => {
    const { start, end } = pieces.at(number.at)
    return { ...number, start, endOfDigits: end, end: pieces.at(number.next - 1).end }
  })
}

export const countNumbers = (text) => findNumbersInText(text).length
