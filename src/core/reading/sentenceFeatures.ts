import { classesOf } from './classesOf.ts'
import { normalizeText } from './normalizeText.ts'

const PIECE = /\$\d+(?:\.\d+)?|\d+(?:[.,:/]\d+)*|[\p{L}\p{M}]+|\?/gu

/** So long is the beginning that words of one family share, and words with a slip behind it. */
const STEM = 4

/** How large an amount is tells whether it is one: "30k" and "12.50" rather than "7". */
const sizeOf = (amount: string) => (amount.includes('.') ? 'cents' : `${amount.length - 1} digits`)

/** Amounts and other numbers are all alike. */
const nameOf = (piece: string) => (piece[0] === '$' ? '$' : /^\d/.test(piece) ? '#' : piece)

/** What the words are about, and next to what: "ben @giving-money $". */
function addClasses(found: Set<string>, words: readonly string[]) {
  let before = ['^']
  let isClass = false
  for (const { word, classes } of classesOf(words)) {
    const names = classes?.map((name) => `@${name}`) ?? [normalizeText(word)]
    if (classes) for (const name of names) found.add(name)
    if (classes || isClass) {
      for (const one of before) for (const other of names) found.add(`${one} ${other}`)
    }
    before = names
    isClass = classes !== undefined
  }
  if (isClass) for (const one of before) found.add(`${one} .`)
}

/**
 * What the model looks at: words with and without their marks, their beginnings, pairs of them, what they are
 * about, and where amounts ("$") and other numbers ("#") stand. `marked` has every amount as "$" and digits.
 */
export function featuresOfSentence(marked: string): Set<string> {
  const found = new Set<string>()
  const pieces = marked.toLowerCase().normalize('NFC').replace(/['’]/g, '').match(PIECE) ?? []
  let before = '^'
  for (const piece of pieces) {
    const word = normalizeText(nameOf(piece))
    found.add(word).add(`${before} ${word}`)
    if (word === '$') found.add(`$ of ${sizeOf(piece)}`)
    else if (word !== piece && word !== '#') found.add(piece)
    if (word.length > STEM) found.add(`${word.slice(0, STEM)}*`)
    before = word
  }
  addClasses(found, pieces.map(nameOf))
  return found.add(`${before} .`).add(`length ${Math.min(Math.floor(pieces.length / 3), 4)}`)
}
