import './appModules.mjs'

const { findNumbers } = await import('../../src/core/reading/findNumbers.ts')
const { Pieces } = await import('../../src/core/reading/pieces.ts')

/** The numbers of a text, with the places where they start and end in it. */
export function numbersIn(text) {
  const pieces = new Pieces(text)
  return findNumbers(pieces).map((number) => {
    const { start, end } = pieces.at(number.at)
    return { ...number, start, endOfDigits: end, end: pieces.at(number.next - 1).end }
  })
}
