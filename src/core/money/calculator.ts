import { round } from './round.ts'
import { BACKSPACE, MAX_LENGTH_DECIMAL, MAX_LENGTH_THOUSAND } from './typedAmount.ts'

/**
 * Matches an operator in the text of a calculation, such as "12,5+3". The text may contain both decimal marks:
 * the decimal key types ",", and results contain ".".
 */
const OPERATOR = /[-+×÷%]/
/** Matches a trailing operator or decimal mark. The next operator replaces it. */
const REPLACEABLE_END = /[-+×÷,]$/

export const hasOperator = (text: string) => OPERATOR.test(text)

const getLastNumber = (text: string) => text.slice(text.search(/[^-+×÷]*$/))

const countWholeDigits = (number: string) => number.split(/[.,]/)[0]?.length ?? 0

/**
 * Returns how many more digits fit before the decimal mark. The two factors of a product share this limit, so
 * that the result does not become too long.
 */
function countDigitsLeft(text: string) {
  const number = getLastNumber(text)
  const before = text.slice(0, text.length - number.length)
  const used = before.endsWith('×') ? countWholeDigits(getLastNumber(before.slice(0, -1))) : 0
  return MAX_LENGTH_THOUSAND - used - countWholeDigits(number)
}

function appendDigit(text: string, digit: string) {
  if (text === '0') return digit
  const number = getLastNumber(text)
  // Reject "5%3", which is not a number, and a third factor, because the product could become too large.
  if (number.includes('%') || text.split('×').length > 2) return text
  const mark = number.search(/[.,]/)
  const hasRoom = mark < 0 ? countDigitsLeft(text) > 0 : number.length - mark < MAX_LENGTH_DECIMAL
  return hasRoom ? text + digit : text
}

function appendDecimalMark(text: string) {
  const before = text.replace(REPLACEABLE_END, '')
  return /[.,%]/.test(getLastNumber(before)) ? text : `${before},`
}

/** Returns the calculator's text after a key press. */
export function applyCalculatorKey(text: string, key: string): string {
  if (OPERATOR.test(key)) return text.replace(REPLACEABLE_END, '') + key
  if (key === ',') return appendDecimalMark(text)
  if (key === BACKSPACE) return text.slice(0, -1) || '0'
  if (key === 'C') return '0'
  if (key === '=') return evaluateExpression(text)
  return appendDigit(text, key)
}

/** Parses a number, which may end with "%": "50%" is 0.5. */
function parseNumber(text: string) {
  const [number = '', ...percents] = text.split('%')
  return Number(number.replace(',', '.')) / 100 ** percents.length
}

const evaluateProduct = (term: string) =>
  [...term.matchAll(/([×÷]?)([^×÷]+)/g)].reduce((product, [, operator, factor = '']) => {
    const number = parseNumber(factor)
    return operator === '÷' ? product / number : product * number
  }, 1)

const evaluateSum = (text: string) =>
  [...text.matchAll(/([-+]?)([^-+]+)/g)].reduce((total, [, sign, term = '']) => {
    const number = evaluateProduct(term)
    return sign === '-' ? total - number : total + number
  }, 0)

/** Calculates the result as text, so that the user can continue typing. Dividing by zero gives "0". */
export function evaluateExpression(text: string) {
  const result = evaluateSum(text.replace(/[-+×÷,.]$/, ''))
  if (!Number.isFinite(result)) return '0'
  if (result < 0.001) return String(round(result, 0))
  return Number.isInteger(result) ? String(result) : round(result, 2).toFixed(2)
}
