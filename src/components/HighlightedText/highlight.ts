import { removeAccents } from '@/core/utils/text'

/** A letter with the marks that follow it. */
const LETTERS = /\P{M}\p{M}*/gu

/** As the search compares letters: neither case nor accents matter. */
const plain = (text: string) => removeAccents(text).toLowerCase()

/** The pieces of a text in order; every letter that the search holds is found, wherever it stands. */
export function highlight(text: string, searchWords: string) {
  const wanted = new Set(plain(searchWords).replace(/\s/g, ''))
  const pieces: { piece: string; isFound: boolean }[] = []
  for (const letter of text.match(LETTERS) ?? []) {
    const isFound = wanted.has(plain(letter))
    const last = pieces.at(-1)
    if (last?.isFound === isFound) last.piece += letter
    else pieces.push({ piece: letter, isFound })
  }
  return pieces
}
