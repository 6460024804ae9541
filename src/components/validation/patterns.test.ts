/*
 * Checks what the patterns find and what they pass over. A pattern without an anchor matches
 * anywhere, so an address inside a sentence counts.
 */
import {
  CONSECUTIVE_TWO_SPECIALS,
  END_WITH_LETTER_NUMBER,
  REGEX_EMAIL,
  START_WITH_LETTER_NUMBER,
  VIETNAMESE,
} from './patterns'

test.each([
  [REGEX_EMAIL, 'write to lan@example.vn today', true],
  [REGEX_EMAIL, 'LAN@EXAMPLE.VN', false],
  [VIETNAMESE, 'Ế', true],
  [VIETNAMESE, 'Tien an', false],
  [CONSECUTIVE_TWO_SPECIALS, 'an--uong', true],
  [CONSECUTIVE_TWO_SPECIALS, 'ăn-uống  đêm', false],
  [START_WITH_LETTER_NUMBER, 'ăn', true],
  [START_WITH_LETTER_NUMBER, '(an', false],
  [END_WITH_LETTER_NUMBER, 'chợ', true],
  [END_WITH_LETTER_NUMBER, 'cho|', false],
])('finds %s in "%s": %s', (pattern, text, isFound) => {
  // The patterns have no `g` flag, so `test` keeps no position between rows.
  expect(pattern.test(text)).toBe(isFound)
})
