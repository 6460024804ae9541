/*
 * Checks the row ranges for given scroll positions. Each case lists a name, both positions and the
 * expected index, start and end.
 */
import { findVisibleSections, getSectionTops } from './sectionLayout'

const sizes = { header: 10, row: 20 }
/** The sections start at 0, 50, 80 and 190. */
const tops = getSectionTops([2, 1, 5, 1], sizes)

test.each([
  ['the first rows', 0, 40, [[0, 0, 2]]],
  [
    'rows that are only partly visible',
    35,
    65,
    [
      [0, 1, 2],
      [1, 0, 1],
    ],
  ],
  ['the middle of a long section', 120, 140, [[2, 1, 3]]],
  ['nothing beyond the end', 200, 900, [[3, 0, 1]]],
])('finds %s', (_, from, to, expected) => {
  // From 120 to 140, section 2 has its rows from 90: floor(30 / 20) = 1, ceil(50 / 20) = 3.
  const visible = findVisibleSections(tops, sizes, from, to)
  expect(visible.map(({ index, start, end }) => [index, start, end])).toEqual(expected)
})
