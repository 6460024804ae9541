import { CLAUSE_ENDS, CURRENCY_SIGNS, LEADS, NOTES, NUMBERED, SHORT_DONG } from './amountWords.ts'
import { type Amount, BEFORE_COUNTS, type Found, keepPrices } from './keepPrices.ts'
import { roleOf } from './numberRoles.ts'
import { MAX_DIGITS, type Numeral, type Read, readNumeral } from './numerals.ts'
import { Pieces } from './pieces.ts'
import { endsClause, isJoint, readCurrency, readScaled } from './scaledAmounts.ts'

/** An amount of money that stands in a text, from the character `start` to the one before `end`. */
interface MoneyToken {
  type: 'MONEY'
  value: number
  start: number
  end: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
}

/** Written as prices are: 25000, 1.250, 12.50. */
const isPrice = ({ value, digits = '' }: Numeral) =>
  /[.,]/.test(digits) || (value >= 1000 && value < 1e12 && value % 100 === 0)

/** "Capuccino 4 50" leaves out the mark, and so does "two dollars fifty", also with "and ... cents". */
function readCents(pieces: Pieces, at: number): Read | undefined {
  if (pieces.at(at).text === 'and') {
    const named = readScaled(pieces, at + 1)
    return named && named.value < 1 ? named : undefined
  }
  const { kind, text } = pieces.at(at)
  const cents = readNumeral(pieces, at)
  const isCents =
    cents && (kind === 'number' ? /^\d[059]$/.test(text) : cents.value > 9) && cents.value < 100
  const isEnd = cents && (endsClause(pieces, cents.next) || pieces.at(cents.next).text === 'for')
  return isCents && isEnd ? { value: cents.value / 100, next: cents.next } : undefined
}

function readSpaced(pieces: Pieces, from: number): Numeral | undefined {
  const { text } = pieces.at(from)
  const before = pieces.at(from - 1)
  const isPrice =
    /^\d\d?$/.test(text) && /^[a-z]+$/.test(before.text) && pieces.at(from + 1).kind === 'number'
  if (!isPrice || BEFORE_COUNTS.test(before.text) || NUMBERED.has(before.text)) return undefined
  const cents = readCents(pieces, from + 1)
  return cents && { value: Number(text) + cents.value, next: cents.next, digits: `${text}.00` }
}

/** "30", "$5", "5 USD", "50.000đ", "hai trăm" */
function readAmount(text: string, pieces: Pieces, from: number): Amount | undefined {
  const note = NOTES.get(pieces.at(from).text)
  if (note) return { value: note, sign: 'sure', next: from + 1 }
  const before = CURRENCY_SIGNS.get(pieces.at(from).text)
  const start = before ? from + 1 : from
  const scaled = readScaled(pieces, start)
  const numeral: Numeral | undefined =
    scaled ?? readSpaced(pieces, start) ?? readNumeral(pieces, start)
  if (!numeral || numeral.value >= 10 ** MAX_DIGITS) return undefined

  const { value, next } = numeral
  const isDays = !scaled && value < 100 && SHORT_DONG.has(pieces.at(next).text)
  // "room 302 $50"
  const further = pieces.at(next + 1)
  const isOfNext = !pieces.at(next).isGlued && further.isGlued && further.kind === 'number'
  const behind = isDays || isOfNext ? undefined : readCurrency(pieces, next)
  const currencies = behind?.currencies ?? scaled?.currencies ?? before
  if (scaled || currencies) {
    const sign = scaled?.isLength && !currencies ? 'length' : 'sure'
    const cents = behind && value < 1000 ? readCents(pieces, behind.next) : undefined
    return {
      value: value + (cents?.value ?? 0),
      currencies,
      sign,
      next: cents?.next ?? behind?.next ?? next,
    }
  }
  if (roleOf(text, pieces, start, numeral)) return undefined
  // "one coffee" and "bà Hai" name no price, "ăn trưa ba mươi" does.
  const isSaid =
    value >= 100 ||
    numeral.digits ||
    (value >= 10 && (endsClause(pieces, next) || /^(for|on|and)$/.test(pieces.at(next).text))) ||
    (value >= 3 && pieces.at(next).text === 'for')
  if (pieces.at(start).kind === 'word' && !isSaid) return undefined
  return { value, sign: isPrice(numeral) ? 'sure' : 'plain', next }
}

/** Behind a phone number, which begins with a zero or a plus and may be written in groups. */
function skipPhone(pieces: Pieces, from: number): number {
  if (!/^0\d/.test(pieces.at(from).text) && pieces.at(from - 1).text !== '+') return from
  let digits = ''
  let at = from
  while (digits.length < 10 && /^[\d.-]/.test(pieces.at(at).text)) {
    digits += pieces.at(at).text.replace(/\D/g, '')
    at++
  }
  return digits.length < 10 ? from : at
}

/** What leads to a price goes with it, and so does the lower end of "50-60k". */
function includeLead(pieces: Pieces, from: number, behind: number): number {
  let start = from
  while (start > behind && LEADS.has(pieces.at(start - 1).text)) start--
  const isRange = start === from - 1 && start > behind && isJoint(pieces, start)
  return isRange && pieces.at(start - 1).kind === 'number' ? start - 1 : start
}

/**
 * The amounts of money in a text, as people write and say them in English and Vietnamese. Dates, times,
 * periods, phone numbers and whatever is counted are none.
 */
export function findAmounts(text: string): MoneyToken[] {
  const pieces = new Pieces(text)
  const found: Found[] = []
  let clause = 0
  let clauseStart = 0
  let at = 0
  while (at < pieces.length) {
    const behindPhone = skipPhone(pieces, at)
    const amount = behindPhone > at ? undefined : readAmount(text, pieces, at)
    if (amount) {
      const from = includeLead(pieces, at, found.at(-1)?.next ?? 0)
      // "50 for lunch"
      const isFollowed = from === 0 && LEADS.has(pieces.at(amount.next).text)
      const next = isFollowed ? amount.next + 1 : amount.next
      found.push({ ...amount, from, at, next, clause, clauseStart })
      at = next
    } else {
      if (CLAUSE_ENDS.has(pieces.at(at).text)) {
        clause++
        clauseStart = at + 1
      }
      at = Math.max(behindPhone, at + 1)
    }
  }

  return keepPrices(found, pieces).map(({ from, next, value, currencies }) => ({
    type: 'MONEY',
    value: Number(value.toPrecision(MAX_DIGITS)),
    start: pieces.at(from).start,
    end: pieces.at(next - 1).end,
    ...(currencies && { currencies }),
  }))
}
