/** Rounded to whole hundredths. */
export const parseFloatJS = (value: number | string) => Number(Number(value).toFixed(2))

/** Cut, not rounded, to some decimals. */
export function floating(value: number | string, decimals: number): number {
  const text = String(value)
  const point = text.indexOf('.')
  // An exponent stands behind the digits that would be cut off.
  if (point < 0 || text.includes('e')) return Number(value)
  return Number(text.slice(0, point + 1 + decimals))
}

/** The two parts of an amount as the form edits them: "1234" and ",5". */
export function getThousandAndDecimal(value: number | string = '') {
  const [thousand = '', ...rest] = String(value).split('.')
  return { thousand, decimal: rest.length > 0 ? `,${rest.join('.')}` : '' }
}
