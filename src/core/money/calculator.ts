import { round } from './round.ts'
import { BACKSPACE, MAX_LENGTH_DECIMAL, MAX_LENGTH_THOUSAND } from './typedAmount.ts'

/**
 * The calculator's text is all that it remembers. Its decimal key writes ","; the result of a
 * calculation, from which typing goes on, has a ".".
 */

const OPERATION = /[-+×÷%]/
const REPLACED_BY_NEXT = /[-+×÷,]$/

export const hasOperation = (text: string) => OPERATION.test(text)

const lastNumber = (text: string) => text.slice(text.search(/[^-+×÷]*$/))

const wholeDigits = (number: string) => number.split(/[.,]/)[0]?.length ?? 0

/** The two factors of a product share the digits of one amount, so that it stays one itself. */
function wholeDigitsLeft(text: string) {
  const number = lastNumber(text)
  const before = text.slice(0, text.length - number.length)
  const taken = before.endsWith('×') ? wholeDigits(lastNumber(before.slice(0, -1))) : 0
  return MAX_LENGTH_THOUSAND - taken - wholeDigits(number)
}

function typeDigit(text: string, digit: string) {
  if (text === '0') return digit
  const number = lastNumber(text)
  // "5%3" means nothing, and a product of three could grow beyond any amount.
  if (number.includes('%') || text.split('×').length > 2) return text
  const mark = number.search(/[.,]/)
  const hasRoom = mark < 0 ? wholeDigitsLeft(text) > 0 : number.length - mark < MAX_LENGTH_DECIMAL
  return hasRoom ? text + digit : text
}

function typeDecimalMark(text: string) {
  const before = text.replace(REPLACED_BY_NEXT, '')
  return /[.,%]/.test(lastNumber(before)) ? text : `${before},`
}

/** What a key makes of the text. */
export function pressKey(text: string, key: string): string {
  if (OPERATION.test(key)) return text.replace(REPLACED_BY_NEXT, '') + key
  if (key === ',') return typeDecimalMark(text)
  if (key === BACKSPACE) return text.slice(0, -1) || '0'
  if (key === 'C') return '0'
  if (key === '=') return evaluate(text)
  return typeDigit(text, key)
}

/** "%" belongs to the number before it: 50% is 0.5. */
function readNumber(text: string) {
  const [number = '', ...percents] = text.split('%')
  return Number(number.replace(',', '.')) / 100 ** percents.length
}

const multiply = (term: string) =>
  [...term.matchAll(/([×÷]?)([^×÷]+)/g)].reduce((product, [, operator, factor = '']) => {
    const number = readNumber(factor)
    return operator === '÷' ? product / number : product * number
  }, 1)

const add = (text: string) =>
  [...text.matchAll(/([-+]?)([^-+]+)/g)].reduce((total, [, sign, term = '']) => {
    const number = multiply(term)
    return sign === '-' ? total - number : total + number
  }, 0)

/** The result as text, from which typing can go on. What has no finite result is nothing. */
export function evaluate(text: string) {
  const result = add(text.replace(/[-+×÷,.]$/, ''))
  if (!Number.isFinite(result)) return '0'
  if (result < 0.001) return String(round(result, 0))
  return Number.isInteger(result) ? String(result) : round(result, 2).toFixed(2)
}
