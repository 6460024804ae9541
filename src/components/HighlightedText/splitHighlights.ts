import { removeAccents } from '@/core/utils/text'

/** Matches a letter with its combining marks. */
const LETTERS = /\P{M}\p{M}*/gu

/** Removes case and accents, which the search ignores too. */
const normalizeLetters = (text: string) => removeAccents(text).toLowerCase()

/** Splits a text into pieces and marks those whose letters occur anywhere in the search text. */
export function splitHighlights(text: string, searchWords: string) {
  const searchLetters = new Set(normalizeLetters(searchWords).replace(/\s/g, ''))
  const pieces: { piece: string; isFound: boolean }[] = []
  for (const letter of text.match(LETTERS) ?? []) {
    const isFound = searchLetters.has(normalizeLetters(letter))
    const last = pieces.at(-1)
    if (last?.isFound === isFound) last.piece += letter
    else pieces.push({ piece: letter, isFound })
  }
  return pieces
}
