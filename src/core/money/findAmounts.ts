import { CLAUSE_ENDS, CURRENCY_SIGNS, LEADS, NUMBERED, SHORT_DONG } from './amountWords.ts'
import { MAX_DIGITS, type Numeral, type Read, readNumeral } from './numerals.ts'
import { Pieces } from './pieces.ts'
import { currencyAt, endsClause, isCounted, isJoint, readScaled } from './scaledAmounts.ts'

/** An amount of money that stands in a text, from the character `start` to the one before `end`. */
interface MoneyToken {
  type: 'MONEY'
  value: number
  start: number
  end: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
  /** A bare number, which may as well be a count or part of a name. */
  isPlain?: boolean
}

interface Amount extends Read {
  currencies?: readonly string[]
  /** How it is known for money. A plain number may as well be a count, and "5m" a length. */
  sign: 'sure' | 'plain' | 'length'
}

interface Found extends Amount {
  from: number
  clause: number
}

/** In this century, and neither a round price nor one with a mark. */
const isYear = ({ value, digits = '' }: Numeral) =>
  /^\d{4}$/.test(digits) && value > 2000 && value < 2040 && value % 100 > 0

/** Whether a number without a scale or a currency is a date, a time, a count, or part of a name. */
function isOther(pieces: Pieces, from: number, numeral: Numeral): boolean {
  const { value, next } = numeral
  const before = pieces.at(from - 1)
  const after = pieces.at(next)
  return (
    isYear(numeral) ||
    isCounted(pieces, value, next) ||
    value <= (NUMBERED.get(before.text) ?? 0) ||
    after.text === '%' ||
    before.text === '#' ||
    // "25/12", "7:30", "last-7-days"
    isJoint(pieces, next) ||
    (isJoint(pieces, from - 1) && pieces.at(from - 2).kind === 'number') ||
    (after.text === '-' && after.isGlued && pieces.at(next + 1).isGlued) ||
    // "a4", "7up", but "taxi50000"
    (value < 1000 &&
      ((before.kind === 'word' && pieces.at(from).isGlued) ||
        (after.kind === 'word' && after.isGlued)))
  )
}

/** "12 eggs 3": the number that begins a text counts something when another one follows. */
function isFirstCount(pieces: Pieces, from: number, next: number): boolean {
  if (from > 0 || !/^[a-z]{2,}s$/.test(pieces.at(next).text)) return false
  for (let at = next; at < pieces.length; at++) if (pieces.at(at).kind === 'number') return true
  return false
}

/** Written as prices are: 25000, 1.250, 12.50. */
const isPrice = ({ value, digits = '' }: Numeral) =>
  /[.,]/.test(digits) || (value >= 1000 && value < 1e12 && value % 100 === 0)

/** "30", "$5", "5 USD", "50.000đ", "hai trăm" */
function readAmount(pieces: Pieces, from: number): Amount | undefined {
  const before = CURRENCY_SIGNS.get(pieces.at(from).text)
  const start = before ? from + 1 : from
  const scaled = readScaled(pieces, start)
  const numeral = scaled ?? readNumeral(pieces, start)
  if (!numeral || numeral.value >= 10 ** MAX_DIGITS) return undefined

  const { value, next } = numeral
  const isDays = !scaled && value < 100 && SHORT_DONG.has(pieces.at(next).text)
  // "room 302 $50"
  const further = pieces.at(next + 1)
  const isOfNext = !pieces.at(next).isGlued && further.isGlued && further.kind === 'number'
  const behind = isDays || isOfNext ? undefined : currencyAt(pieces, next)
  const currencies = scaled?.currencies ?? behind ?? before
  if (scaled || currencies) {
    const sign = scaled?.isLength && !currencies ? 'length' : 'sure'
    return { value, currencies, sign, next: behind ? next + 1 : next }
  }
  if (isOther(pieces, start, numeral) || isFirstCount(pieces, start, next)) return undefined
  // "one coffee" and "bà Hai" name no price, "ăn trưa ba mươi" does.
  const isSaid = value >= 100 || (value >= 20 && endsClause(pieces, next))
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
 * Beside a sure amount a plain number is a count, or part of a name: "room 302 $50". And nobody who
 * spends thousands pays in ones: of "mua iPhone 15, ốp 200k" only the case has a price.
 */
function keepMeant(found: Found[]): Found[] {
  const sure = found.filter(({ sign }) => sign === 'sure')
  const clauses = new Set(sure.map(({ clause }) => clause))
  const isInThousands = sure.some(({ value }) => value >= 5000)
  return found.filter(({ sign, clause, value }) => {
    if (sign === 'sure') return true
    return !clauses.has(clause) && !(isInThousands && sign === 'plain' && value < 1000)
  })
}

/**
 * The amounts of money in a text, as people write and say them in English and Vietnamese. Dates, times,
 * periods, phone numbers and whatever is counted are none.
 */
export function findAmounts(text: string): MoneyToken[] {
  const pieces = new Pieces(text)
  const found: Found[] = []
  let clause = 0
  let at = 0
  while (at < pieces.length) {
    const behindPhone = skipPhone(pieces, at)
    const amount = behindPhone > at ? undefined : readAmount(pieces, at)
    if (amount) {
      const from = includeLead(pieces, at, found.at(-1)?.next ?? 0)
      // "50 for lunch"
      const isFollowed = from === 0 && LEADS.has(pieces.at(amount.next).text)
      at = isFollowed ? amount.next + 1 : amount.next
      found.push({ ...amount, from, next: at, clause })
    } else {
      if (CLAUSE_ENDS.has(pieces.at(at).text)) clause++
      at = Math.max(behindPhone, at + 1)
    }
  }

  return keepMeant(found).map(({ from, next, value, currencies, sign }) => ({
    type: 'MONEY',
    value: Number(value.toPrecision(MAX_DIGITS)),
    start: pieces.at(from).start,
    end: pieces.at(next - 1).end,
    ...(currencies && { currencies }),
    ...(sign === 'plain' && { isPlain: true }),
  }))
}
