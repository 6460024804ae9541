import { readDirection } from './incomeCues.ts'
import { normalizeText } from './normalizeText.ts'

const PIECE = /\$\d+(?:\.\d+)?|\d+(?:[.,:/]\d+)*|[\p{L}\p{M}]+|\?/gu

/** So long is the beginning that words of one family share, and words with a slip behind it. */
const STEM = 4

/** How large an amount is tells whether it is one: "30k" and "12.50" rather than "7". */
const sizeOf = (amount: string) => (amount.includes('.') ? 'cents' : `${amount.length - 1} digits`)

/**
 * What the model looks at: words with and without their marks, their beginnings, pairs of them, where
 * amounts ("$") and other numbers ("#") stand, and what the cues of income say. `marked` has every amount as
 * "$" and digits.
 */
export function featuresOf(marked: string): Set<string> {
  const found = new Set<string>()
  const pieces = marked.toLowerCase().normalize('NFC').replace(/['’]/g, '').match(PIECE) ?? []
  let before = '^'
  for (const piece of pieces) {
    const word = piece[0] === '$' ? '$' : /^\d/.test(piece) ? '#' : normalizeText(piece)
    found.add(word).add(`${before} ${word}`)
    if (word === '$') found.add(`$ of ${sizeOf(piece)}`)
    else if (word !== piece && word !== '#') found.add(piece)
    if (word.length > STEM) found.add(`${word.slice(0, STEM)}*`)
    before = word
  }
  return found
    .add(`${before} .`)
    .add(`length ${Math.min(Math.floor(pieces.length / 3), 4)}`)
    .add(`cue ${readDirection(marked) ?? ''}`)
}
