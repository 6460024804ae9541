/*
 * Checks the splitting by joining the pieces again with brackets around the found ones, so each
 * row proves the text, the order and the grouping together.
 */
import { splitHighlights } from './splitHighlights'

test.each([
  ['Cà phê', 'ph', 'Cà [ph]ê'],
  ['Cà phê', 'CA', '[Cà] phê'],
  ['Đi chợ', 'd', '[Đ]i chợ'],
  // Letters with separate accent marks.
  ['Cà phê'.normalize('NFD'), 'a', 'C[à] phê'.normalize('NFD')],
  ['2 (+1)', '(+', '2 [(+]1)'],
  ['a b', ' ', 'a b'],
  ['a b', '', 'a b'],
])('highlights letters in "%s" for the search "%s"', (text, searchWords, marked) => {
  const pieces = splitHighlights(text, searchWords)
  expect(pieces.map(({ piece, isFound }) => (isFound ? `[${piece}]` : piece)).join('')).toBe(marked)
})
