/*
 * Checks only the sign, because the size of the difference carries no meaning for callers.
 */
import { compareVersions } from './compareVersions'

test.each([
  ['1.0.0', '1.0.0', 0],
  ['1.2.3', '1.2.4', -1],
  ['1.10.0', '1.9.0', 1],
  ['1.1', '1.1.0', 0],
  ['', '1.0.0', -1],
])('compares "%s" with "%s"', (first, second, sign) => {
  expect(Math.sign(compareVersions(first, second))).toBe(sign)
})
