/*
 * Checks the waits for password attempts, with fixed times instead of a clock.
 */
import { reservePasswordAttempt } from './passwordAttempts.ts'

const SECOND = 1000

test('delays each further attempt at a password, even if they all arrive at once', () => {
  const waits = Array.from({ length: 12 }, () => reservePasswordAttempt('an@example.vn', 0))
  expect(waits.slice(0, 6)).toEqual([0, 0, 0, 0, 0, 0])
  // Delays of 1, 2, 4 and 8 seconds add up to 15. The next, capped at 10, makes 25.
  expect(waits.slice(6)).toEqual([
    ...[1, 3, 7, 15].map((seconds) => seconds * SECOND),
    // These would have to wait too long, and are refused.
    ...[undefined, undefined],
  ])
  expect(reservePasswordAttempt('binh@example.vn', 0)).toBe(0)
  expect(reservePasswordAttempt('an@example.vn', 3600 * SECOND)).toBe(0)
})
