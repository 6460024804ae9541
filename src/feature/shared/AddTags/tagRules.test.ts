/*
 * Checks formatting and validation together, one row per typed text.
 */
import { findTagError, formatTag } from './tagRules'

const TWO_SPECIALS = 'error.tagsCannotHave2ConsecutiveSpecialCharacters'
const ENDS = 'error.tagsMustBeStartEndWithLetterOrNumber'

test.each([
  ['  Coffee  Shop ', 'coffee shop', ''],
  ['a  b  c', 'a b  c', ''],
  ['Tiền Điện', 'tiền điện', ''],
  ['rock & roll', 'rock & roll', ''],
  ['(work)', '(work)', ''],
  ['a||b', 'a||b', ''],
  ['rock&&roll', 'rock&&roll', TWO_SPECIALS],
  ['🍜', '🍜', TWO_SPECIALS],
  ['#fun', '#fun', ENDS],
  ['über', 'über', ENDS],
  ['   ', '', ENDS],
  ['LUNCH', 'lunch', 'error.existedTag'],
])('formats "%s" as "%s" and returns the error "%s"', (typed, tag, error) => {
  expect(formatTag(typed)).toBe(tag)
  // Validation gets the formatted tag, not the typed text: "LUNCH" counts as a duplicate only
  // because it has become "lunch" first.
  expect(findTagError(tag, ['lunch'])).toBe(error)
})
