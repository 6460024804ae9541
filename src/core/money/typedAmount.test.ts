/*
 * Checks the text that results from single key presses, the length limits, and the formatting for
 * both app languages.
 */
import { applyKeyToAmount, formatTypedNumber, hasReachedMaxLength } from './typedAmount'

it.each([
  ['0', '⌫', '0'],
  ['5', '⌫', '0'],
  ['-5', '⌫', '0'],
  ['12.5', '⌫', '12.'],
  ['0', '5', '5'],
  ['0', '0', '0'],
  ['0', '.', '0.'],
  ['12', '7', '127'],
  ['1.5', '.', '1.5'],
  ['1.55', '5', '1.55'],
  ['1234567890', '1', '1234567890'],
  ['12', '', '12'],
  // A calculated amount can have more decimals than the user may type. Backspace must still work.
  ['1.23456', '⌫', '1.2345'],
])('typing into %s the key %s gives %s', (text, key, typed) => {
  expect(applyKeyToAmount(text, key)).toBe(typed)
})

// The old amount gives way to "0" before the key is added, so "." gives "0.". Backspace still
// edits the old amount.
it.each([
  ['3.33', '5', '5'],
  ['25', '0', '0'],
  ['25', '.', '0.'],
  ['3.33', '⌫', '3.3'],
])('replaces %s when the first key is %s, which gives %s', (text, key, typed) => {
  expect(applyKeyToAmount(text, key, true)).toBe(typed)
})

// The decimal limit of 3 counts the mark: ".12" just fits, while ".123" has four characters.
it('accepts up to ten digits and two decimals', () => {
  expect(hasReachedMaxLength('1234567890.12')).toBe(false)
  expect(hasReachedMaxLength('12345678901')).toBe(true)
  expect(hasReachedMaxLength('1.123')).toBe(true)
})

// Text may use either decimal mark, and each number in a calculation is formatted separately.
it.each([
  ['1234,5', '1,234.5', '1.234,5'],
  ['12+3,5', '12+3.5', '12+3,5'],
  [1234567.25, '1,234,567.25', '1.234.567,25'],
  ['0.33333', '0.33333', '0,33333'],
  ['5,', '5.', '5,'],
  [1e-7, '1e-7', '1e-7'],
])('formats %s as %s in English and %s in Vietnamese', (value, en, vi) => {
  expect(formatTypedNumber(value, 'en-app')).toBe(en)
  expect(formatTypedNumber(value, 'vi-app')).toBe(vi)
})
