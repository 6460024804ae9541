import { round } from './round.ts'
import { BACKSPACE, MAX_LENGTH_DECIMAL, MAX_LENGTH_THOUSAND } from './typedAmount.ts'

/**
 * The calculator's only state is its text. The decimal key types ",", but results contain ".", so the
 * text may contain both.
 */

const OPERATOR = /[-+×÷%]/
/** A trailing operator or decimal mark, which the next operator replaces. */
const REPLACEABLE_END = /[-+×÷,]$/

export const hasOperator = (text: string) => OPERATOR.test(text)

const getLastNumber = (text: string) => text.slice(text.search(/[^-+×÷]*$/))

const countWholeDigits = (number: string) => number.split(/[.,]/)[0]?.length ?? 0

/**
 * Returns how many more digits fit before the decimal mark. The two factors of a product share the limit
 * of one amount, so that the result does not exceed it.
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
  // "5%3" is not a valid number, and a product of three factors could exceed the largest amount.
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

/**
 * Returns the result of a calculation as text, so that the user can continue typing. Dividing by zero gives
 * "0".
 */
export function evaluateExpression(text: string) {
  const result = evaluateSum(text.replace(/[-+×÷,.]$/, ''))
  if (!Number.isFinite(result)) return '0'
  if (result < 0.001) return String(round(result, 0))
  return Number.isInteger(result) ? String(result) : round(result, 2).toFixed(2)
}
