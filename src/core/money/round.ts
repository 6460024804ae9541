/**
 * Compensates for floating-point errors, such as 1.005 being stored as slightly less. Too small to affect other
 * values.
 */
const TOLERANCE = 5e-7

/**
 * Rounds halves away from zero. `toFixed` would round 1.005 down to 1.00, because its binary value is slightly
 * smaller.
 */
export function round(value: number, decimals: number) {
  const scale = 10 ** decimals
  const size = Math.round(Math.abs(value) * scale + TOLERANCE) / scale
  return value < 0 && size > 0 ? -size : size
}

/** Truncates an amount to two decimals. Uses its text, because 2.3 * 100 gives 229.99999999999997. */
export const truncateAmount = (amount: number) =>
  Number(String(amount).replace(/(\.\d\d)\d+$/, '$1'))
