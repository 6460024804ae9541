/** Far below what anybody reads, and above what a binary form is beside the number that it stands for. */
const TOLERANCE = 5e-7

/**
 * Halves go away from zero, as people read them: 1.005 becomes 1.01, although its binary form lies
 * just below.
 */
export function round(value: number, decimals: number) {
  const scale = 10 ** decimals
  const size = Math.round(Math.abs(value) * scale + TOLERANCE) / scale
  return value < 0 && size > 0 ? -size : size
}

/** Drops what stands behind the hundredths, in the text of the number: multiplied, 2.30 falls short of 230. */
export const cutAmount = (amount: number) => Number(String(amount).replace(/(\.\d\d)\d+$/, '$1'))
