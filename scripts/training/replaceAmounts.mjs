import { getMoneyValue } from '../../src/core/analysis/findNumbers.ts'
import { findNumbersInText } from './findNumbersInText.mjs'
import { pickRandom } from './random.mjs'

/** Replaces the digits of a number and keeps its form: "30" becomes "40", and "17.50" becomes "12.80". */
function replaceDigits(number, random) {
  const zeroCount = /0*$/.exec(number.replace(/[.,]0+$/, ''))[0].length
  const digitCount = number.replace(/\D/g, '').length - zeroCount
  let position = 0
  return number.replace(/\d/g, (digit) => {
    position++
    if (position > digitCount) return digit
    return String(position === 1 ? 1 + Math.floor(random() * 9) : Math.floor(random() * 10))
  })
}

const groupDigits = (number, separator) => String(number).replace(/\B(?=(\d{3})+$)/g, separator)

/** Returns the ways to write an amount in đồng: "1tr2", "1.200.000", "1200 nghìn". */
function writeThousands(thousands, language) {
  const amount = thousands * 1000
  const forms = [
    `${thousands}k`,
    groupDigits(amount, '.'),
    groupDigits(amount, ','),
    String(amount),
    String(amount),
  ]
  if (language === 'en') return forms
  forms.push(
    `${thousands} nghìn`,
    `${thousands} ngàn`,
    `${groupDigits(amount, '.')}đ`,
    `${amount}đ`,
  )
  if (thousands < 1000 || thousands % 100) return forms
  const [millions, rest] = [Math.floor(thousands / 1000), (thousands % 1000) / 100]
  const shortForms = rest
    ? [
        `${millions}tr${rest}`,
        `${millions} triệu ${rest}`,
        `${millions}.${rest}tr`,
        `${millions}m${rest}`,
      ]
    : [`${millions}tr`, `${millions} triệu`, `${millions}m`]
  return [...forms, ...shortForms, ...shortForms]
}

/** The share of English prices that are in đồng, as travellers write them. */
const DONG_SHARE = 0.15

/** Returns the ways to write an amount. Empty if there is no other way. */
function writeAmount(amount, language, random) {
  if (language === 'vi') return amount % 1000 ? [] : writeThousands(amount / 1000, 'vi')
  if (amount >= 1000 && amount % 1000 === 0 && random() < 0.5)
    return writeThousands(amount / 1000, 'en')
  if (random() < DONG_SHARE) return writeThousands(5 * Math.ceil(random() ** 3 * 400), 'en')
  const [whole, cents] = amount.toFixed(2).split('.')
  const short = cents === '00' ? whole : `${whole}.${cents}`
  const full = `${groupDigits(whole, ',')}.${cents}`
  return [
    short,
    full,
    `$${short}`,
    ...(amount >= 1000 ? [groupDigits(whole, ','), groupDigits(whole, ',')] : []),
  ]
}

/** The share of amounts whose digits are replaced. */
const NEW_DIGITS_SHARE = 0.5
/** The share of amounts that are written in another form. */
const NEW_FORM_SHARE = 0.4

/**
 * Replaces amounts of a text at random, because its meaning does not depend on them. `isMoney(number, index)` returns
 * whether a number may be replaced.
 */
export function replaceAmounts(text, language, isMoney, random) {
  let result = ''
  let from = 0
  findNumbersInText(text).forEach((number, index) => {
    if (!isMoney(number, index)) return
    const { start, endOfDigits, end, currencies } = number
    const digits = text.slice(start, endOfDigits)
    let written = text.slice(start, end)
    let replacement = number
    if (/^[1-9][\d.,]*$/.test(digits) && random() < NEW_DIGITS_SHARE) {
      written = replaceDigits(digits, random) + text.slice(endOfDigits, end)
      replacement = findNumbersInText(written)[0]
    }
    const isLocalCurrency = !currencies || (language === 'vi' && currencies[0] === 'VND')
    if (isLocalCurrency && random() < NEW_FORM_SHARE) {
      const forms = replacement ? writeAmount(getMoneyValue(replacement), language, random) : []
      if (forms.length) written = pickRandom(forms, random)
    }
    result += text.slice(from, start) + written
    from = end
  })
  return result + text.slice(from)
}
