import { removeAccents } from '@/core/utils/text'

/** Matches each letter together with its accents, which can be separate characters. */
const LETTERS = /\P{M}\p{M}*/gu

/** Ignores case and accents, like the search itself. */
const normalizeLetters = (text: string) => removeAccents(text).toLowerCase()

/**
 * Splits a text into highlighted and other pieces. A letter is highlighted if it occurs anywhere in
 * `searchWords`.
 */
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
