/**
 * Judges a prop by its name and the type of its value, to find strings that only CSS understands.
 * findInvalidProps runs each entry through isInvalidProp and turns the failures into text. A name
 * that matches no table passes with any string.
 */
const LENGTH_PROPS =
  /^(min|max)?(width|height)$|^(top|left|right|bottom|start|end|flexBasis)$|^(margin|padding|inset)|gap$|Radius$/i

const NUMBER_PROPS =
  /^(fontSize|lineHeight|letterSpacing|opacity|zIndex|flex|flexGrow|flexShrink|elevation)$|^border.*Width$/

const ALLOWED_VALUES: Record<string, string[]> = {
  position: ['absolute', 'relative', 'static'],
  display: ['flex', 'none', 'contents'],
  overflow: ['visible', 'hidden', 'scroll'],
}

const isLength = (text: string) => text === 'auto' || /^-?[\d.]+%$/.test(text)

function isInvalidProp(key: string, value: unknown): boolean {
  if (typeof value === 'number') return !Number.isFinite(value)
  if (typeof value !== 'string') return false
  // Names with a fixed list are decided here and never reach the patterns below.
  if (ALLOWED_VALUES[key]) return !ALLOWED_VALUES[key].includes(value)
  // A width of "50%" passes and "50px" fails, but fontSize fails with any string, even "16".
  return NUMBER_PROPS.test(key) || (LENGTH_PROPS.test(key) && !isLength(value))
}

/** Returns a description of each prop whose value works in a browser, but not on a phone. */
export const findInvalidProps = (view: string, props: object): string[] =>
  Object.entries(props)
    .filter(([key, value]) => isInvalidProp(key, value))
    .map(([key, value]) => `${key} "${value}" of a ${view}`)
