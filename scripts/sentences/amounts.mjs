// The same payment may be of any amount, and an amount may be written in many ways.
import { worthOf } from '../../src/core/reading/findNumbers.ts'
import { numbersIn } from './numbers.mjs'
import { pickOf } from './random.mjs'

/** Another number of the same look: "45" for "30", "12.80" for "17.50". */
function exchange(written, random) {
  const zeros = /0*$/.exec(written.replace(/[.,]0+$/, ''))[0].length
  const figures = written.replace(/\D/g, '').length - zeros
  let place = 0
  return written.replace(/\d/g, (figure) => {
    place++
    if (place > figures) return figure
    return String(place === 1 ? 1 + Math.floor(random() * 9) : Math.floor(random() * 10))
  })
}

const group = (whole, mark) => String(whole).replace(/\B(?=(\d{3})+$)/g, mark)

/** Thousands and millions of đồng: "1tr2", "1.200.000", "1200 nghìn". */
function writeThousands(thousands, language) {
  const whole = thousands * 1000
  const ways = [`${thousands}k`, group(whole, '.'), group(whole, ','), String(whole), String(whole)]
  if (language === 'en') return ways
  ways.push(`${thousands} nghìn`, `${thousands} ngàn`, `${group(whole, '.')}đ`, `${whole}đ`)
  if (thousands < 1000 || thousands % 100) return ways
  const [millions, rest] = [Math.floor(thousands / 1000), (thousands % 1000) / 100]
  const short = rest
    ? [
        `${millions}tr${rest}`,
        `${millions} triệu ${rest}`,
        `${millions}.${rest}tr`,
        `${millions}m${rest}`,
      ]
    : [`${millions}tr`, `${millions} triệu`, `${millions}m`]
  return [...ways, ...short, ...short]
}

/** So many prices in English are in đồng: people travel. */
const TRAVELLING = 0.15

function writeWorth(worth, language, random) {
  if (language === 'vi') return worth % 1000 ? [] : writeThousands(worth / 1000, 'vi')
  if (worth >= 1000 && worth % 1000 === 0 && random() < 0.5)
    return writeThousands(worth / 1000, 'en')
  if (random() < TRAVELLING) return writeThousands(5 * Math.ceil(random() ** 3 * 400), 'en')
  const [whole, cents] = worth.toFixed(2).split('.')
  const plain = cents === '00' ? whole : `${whole}.${cents}`
  const full = `${group(whole, ',')}.${cents}`
  return [
    plain,
    full,
    `$${plain}`,
    ...(worth >= 1000 ? [group(whole, ','), group(whole, ',')] : []),
  ]
}

/** How often another amount is written, and how often in another way. */
const OTHER = 0.5
const OTHERWISE = 0.4

/**
 * The text with other amounts. `isMoney(number, index)` tells which of its numbers are some: whatever else is said
 * stays true of those.
 */
export function exchangeAmounts(text, language, isMoney, random) {
  let changed = ''
  let from = 0
  numbersIn(text).forEach((number, index) => {
    if (!isMoney(number, index)) return
    const { start, endOfDigits, end, currencies } = number
    const digits = text.slice(start, endOfDigits)
    let written = text.slice(start, end)
    let other = number
    if (/^[1-9][\d.,]*$/.test(digits) && random() < OTHER) {
      written = exchange(digits, random) + text.slice(endOfDigits, end)
      other = numbersIn(written)[0]
    }
    const isOwn = !currencies || (language === 'vi' && currencies[0] === 'VND')
    if (isOwn && random() < OTHERWISE) {
      const ways = other ? writeWorth(worthOf(other), language, random) : []
      if (ways.length) written = pickOf(ways, random)
    }
    changed += text.slice(from, start) + written
    from = end
  })
  return changed + text.slice(from)
}
