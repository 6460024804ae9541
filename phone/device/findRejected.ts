/**
 * Sorts out style values that React Native cannot use, working from three tables of prop names.
 * isRejected gives the verdict on one entry, and findRejected describes those that fail. Values
 * that are neither numbers nor strings pass unchecked, so nested objects are not searched.
 */
const LENGTHS =
  /^(min|max)?(width|height)$|^(top|left|right|bottom|start|end|flexBasis)$|^(margin|padding|inset)|gap$|Radius$/i

const NUMBERS =
  /^(fontSize|lineHeight|letterSpacing|opacity|zIndex|flex|flexGrow|flexShrink|elevation)$|^border.*Width$/

const ALLOWED: Record<string, string[]> = {
  position: ['absolute', 'relative', 'static'],
  display: ['flex', 'none', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
}

const isLength = (text: string) => text === 'auto' || /^-?[\d.]+%$/.test(text)

function isRejected(key: string, value: unknown): boolean {
  // NaN and Infinity are refused under any name, and finite numbers are accepted under any name.
  if (typeof value === 'number') return !Number.isFinite(value)
  if (typeof value !== 'string') return false
  if (ALLOWED[key]) return !ALLOWED[key].includes(value)
  return NUMBERS.test(key) || (LENGTHS.test(key) && !isLength(value))
}

/** Finds the values that a browser takes and a phone does not. */
export const findRejected = (view: string, props: object): string[] =>
  Object.entries(props)
    .filter(([key, value]) => isRejected(key, value))
    .map(([key, value]) => `${key} "${value}" of a ${view}`)
