import { NUMBER_LOCALES } from './numberFormat.ts'
import { round } from './round.ts'

/** Digits that may stand before the decimal mark. */
export const MAX_LENGTH_THOUSAND = 10
/** Characters from the decimal mark on, itself included. */
export const MAX_LENGTH_DECIMAL = 3

export const BACKSPACE = '⌫'

export const formatDecimalMark = (text = '') => text.replace(/,/g, '.')

/** Whether an amount has more digits than may be typed on either side of its decimal mark. */
export function hasReachedMaxLength(text: string, decimalMark = '.') {
  const mark = text.indexOf(decimalMark)
  const whole = mark < 0 ? text : text.slice(0, mark)
  const decimals = mark < 0 ? '' : text.slice(mark)
  return whole.length > MAX_LENGTH_THOUSAND || decimals.length > MAX_LENGTH_DECIMAL
}

/** An amount as it stands in a field until somebody types into it: "5" or "2.50". */
export const writeAmount = (amount: number | string) =>
  round(Number(amount), 2).toFixed(2).replace('.00', '')

interface TypedKey {
  key: string
  /** The text before the key, with "." as its decimal mark. */
  initValue?: string
}

/** What one key of the numeric keypad makes of a text, whatever it then reads as. */
export function handleTypeNumericKeyboard({ key, initValue = '0' }: TypedKey) {
  // A jar may hold less than nothing: its minus goes with the last digit.
  const text = key === BACKSPACE ? initValue.slice(0, -1).replace(/^-?$/, '0') : initValue + key
  return /^0\d/.test(text) ? String(Number(text)) : text
}

/**
 * The text after a key; it stays when the key would make it no amount, or too long a one. The first key
 * after a tap starts a new amount: behind "3.33" there is no room for a digit, and few want one there.
 */
export function typeAmount(text: string, key: string, isFirst = false) {
  const before = isFirst && key !== BACKSPACE ? '0' : formatDecimalMark(text)
  const typed = handleTypeNumericKeyboard({ key, initValue: before })
  const isAmount = !Number.isNaN(Number(typed))
  return isAmount && (key === BACKSPACE || !hasReachedMaxLength(typed)) ? typed : before
}

/** Whether a text has stayed as it was because it had no room for another figure. */
export const isRefused = (key: string, before: string, after: string) =>
  /^\d$/.test(key) && before === after && after.length > 1

/**
 * An amount or a whole calculation as it is being typed, with the marks of the language. In typed
 * text both "," and "." stand before decimals.
 */
export function withMarks(value: number | string, locale: keyof typeof NUMBER_LOCALES) {
  const text = String(value)
  // The shortest form of a very small or very large number has no digits to group.
  if (text.includes('e')) return text
  const { thousands, decimal } = NUMBER_LOCALES[locale]
  return text.replace(/(\d+)(?:[.,](\d*))?/g, (_, whole: string, decimals?: string) => {
    const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousands)
    return decimals === undefined ? grouped : grouped + decimal + decimals
  })
}
