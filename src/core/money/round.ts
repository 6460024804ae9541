/**
 * Halves go away from zero, as people read them: 1.005 becomes 1.01, although its binary form lies
 * just below.
 */
export function round(value: number, decimals: number) {
  const scale = 10 ** decimals
  const size = Math.round(Number((Math.abs(value) * scale).toFixed(6))) / scale
  return value < 0 && size > 0 ? -size : size
}
