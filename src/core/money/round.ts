/** Compensates for floating-point errors: 1.005 is stored as slightly less. Too small to affect other values. */
const TOLERANCE = 5e-7

/**
 * Rounds halves away from zero. Unlike `toFixed`, it rounds 1.005 to 1.01, although its binary value is
 * smaller.
 */
export function round(value: number, decimals: number) {
  const scale = 10 ** decimals
  const size = Math.round(Math.abs(value) * scale + TOLERANCE) / scale
  return value < 0 && size > 0 ? -size : size
}

/** Truncates an amount to two decimals. It works on the text, because multiplying can give 229.99 for 2.30. */
export const truncateAmount = (amount: number) =>
  Number(String(amount).replace(/(\.\d\d)\d+$/, '$1'))
