/** Rounds a number to two decimals. */
export const parseFloatJS = (value: number | string) => Number(Number(value).toFixed(2))

/** Truncates a number to the given number of decimals. */
export function floating(value: number | string, decimals: number): number {
  const text = String(value)
  const point = text.indexOf('.')
  // Truncating "1.5e-7" would remove its exponent.
  if (point < 0 || text.includes('e')) return Number(value)
  return Number(text.slice(0, point + 1 + decimals))
}

/** Splits an amount at its decimal mark: 1234.5 gives "1234" and ",5". */
export function getThousandAndDecimal(value: number | string = '') {
  const [thousand = '', ...rest] = String(value).split('.')
  return { thousand, decimal: rest.length > 0 ? `,${rest.join('.')}` : '' }
}
