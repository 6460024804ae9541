import { NUMBER_LOCALES } from './numberFormat.ts'
import { round } from './round.ts'

/** The maximum number of digits before the decimal mark. */
export const MAX_LENGTH_THOUSAND = 10
/** The maximum length of the decimals, including the decimal mark. */
export const MAX_LENGTH_DECIMAL = 3

export const BACKSPACE = '⌫'

export const formatDecimalMark = (text = '') => text.replace(/,/g, '.')

/** Whether an amount has too many digits before or after its decimal mark. */
export function hasReachedMaxLength(text: string, decimalMark = '.') {
  const mark = text.indexOf(decimalMark)
  const whole = mark < 0 ? text : text.slice(0, mark)
  const decimals = mark < 0 ? '' : text.slice(mark)
  return whole.length > MAX_LENGTH_THOUSAND || decimals.length > MAX_LENGTH_DECIMAL
}

/** Formats an amount for an input field: "5" or "2.50". */
export const formatPlainAmount = (amount: number | string) =>
  round(Number(amount), 2).toFixed(2).replace('.00', '')

interface TypedKey {
  key: string
  /** The text before the key, with "." as its decimal mark. */
  initValue?: string
}

/** Appends a digit or decimal mark, or deletes the last character. The result may not be a valid amount. */
export function handleTypeNumericKeyboard({ key, initValue = '0' }: TypedKey) {
  // A jar can be negative. Deleting the last digit also deletes the minus sign.
  const text = key === BACKSPACE ? initValue.slice(0, -1).replace(/^-?$/, '0') : initValue + key
  return /^0\d/.test(text) ? String(Number(text)) : text
}

/**
 * Applies a key press to an amount. Ignores a key that would make the amount invalid or too long. The first key
 * after selecting a field replaces the amount, because "3.33" has no room for another digit.
 */
export function applyKeyToAmount(text: string, key: string, isFirstKey = false) {
  const before = isFirstKey && key !== BACKSPACE ? '0' : formatDecimalMark(text)
  const typed = handleTypeNumericKeyboard({ key, initValue: before })
  const isAmount = !Number.isNaN(Number(typed))
  return isAmount && (key === BACKSPACE || !hasReachedMaxLength(typed)) ? typed : before
}

/** Whether a digit was ignored because the amount already had the maximum length. */
export const isDigitRejected = (key: string, before: string, after: string) =>
  /^\d$/.test(key) && before === after && after.length > 1

/**
 * Formats an amount or a calculation while the user types it. Both "," and "." in the text are decimal marks.
 * The result has the decimal mark and thousands separator of the user's language.
 */
export function formatTypedNumber(value: number | string, locale: keyof typeof NUMBER_LOCALES) {
  const text = String(value)
  // Very small and very large numbers are in scientific notation ("1e-7") and have no digits to group.
  if (text.includes('e')) return text
  const { thousands, decimal } = NUMBER_LOCALES[locale]
  return text.replace(/(\d+)(?:[.,](\d*))?/g, (_, whole: string, decimals?: string) => {
    const grouped = whole.replace(/\B(?=(\d{3})+$)/g, thousands)
    return decimals === undefined ? grouped : grouped + decimal + decimals
  })
}
