import {
  CLAUSE_ENDS,
  COUNTED,
  CURRENCY_NAMES,
  CURRENCY_SIGNS,
  HALF,
  LEADS,
  NUMBERED,
  SCALES,
  SHORT_DONG,
  SLANG_MILLION,
} from './amountWords.ts'
import { MAX_DIGITS, type Numeral, type Read, readNumeral, readWords } from './numerals.ts'
import { cutIntoPieces, type Piece, textAt } from './pieces.ts'

/** An amount of money that stands in a text, from the character `start` to the one before `end`. */
export interface MoneyToken {
  type: 'MONEY'
  value: number
  start: number
  end: number
  /** What the currency beside it may be, the usual one first. */
  currencies?: readonly string[]
}

interface Found extends Read {
  start: number
  currencies?: readonly string[]
  /** How it is known for money. A plain number or "5m" may as well be a count or a length. */
  sign: 'sure' | 'plain' | 'metres'
  clause: number
}

interface Unit {
  scale: number
  currencies?: readonly string[]
  next: number
}

/** What tells how much the number before it is worth: "k", "triệu", and in one word "kđ", "trđ". */
function readScale(pieces: Piece[], at: number): Unit | undefined {
  const text = textAt(pieces, at)
  const scale = SCALES.get(text)
  if (scale) return { scale, next: at + 1 }
  if (text === SLANG_MILLION && endsClause(pieces, at + 1)) return { scale: 1e6, next: at + 1 }
  const [, short = '', currency = ''] = /^(k|tr)(.+)$/.exec(text) ?? []
  const currencies = CURRENCY_NAMES.get(currency) ?? CURRENCY_SIGNS.get(currency)
  return currencies && { scale: SCALES.get(short) ?? 1, currencies, next: at + 1 }
}

const endsClause = (pieces: Piece[], at: number) =>
  at >= pieces.length || /^[^\p{L}\d/%]/u.test(textAt(pieces, at)) || HALF.has(textAt(pieces, at))

const currencyAt = (pieces: Piece[], at: number) =>
  CURRENCY_SIGNS.get(textAt(pieces, at)) ?? CURRENCY_NAMES.get(textAt(pieces, at))

const isCounted = (pieces: Piece[], value: number, at: number) =>
  // "50 ngày 5/3" is an amount and a date.
  value <= (COUNTED.get(textAt(pieces, at)) ?? 0) && !(value > 31 && pieces[at + 1]?.isNumber)

/** A number goes on behind one of these: "5/3", "7:30", "10-15". */
const isJoined = (pieces: Piece[], at: number) =>
  /^[/:-]$/.test(textAt(pieces, at)) &&
  Boolean(pieces[at]?.isGlued && pieces[at + 1]?.isGlued && pieces[at + 1]?.isNumber)

/**
 * What follows a scale without one of its own is a part of it: "2tr5", "3 triệu 5", "1tr250", "2 triệu
 * rưỡi". A zero at the end says that tens are meant: "1tr50" is 1,050,000.
 */
function readFraction(pieces: Piece[], at: number, scale: number): Read | undefined {
  const piece = pieces[at]
  if (!piece) return undefined
  if (HALF.has(piece.text)) return { value: scale / 2, next: at + 1 }
  const words = readWords(pieces, at)
  const next = words?.next ?? at + 1
  const digits = words ? String(words.value) : piece.text
  if (!/^\d{1,3}$/.test(digits)) return undefined
  if (words && !endsClause(pieces, next)) return undefined
  if (!piece.isGlued && scale < 1e6) return undefined
  if (isCounted(pieces, Number(digits), next) || isJoined(pieces, next)) return undefined
  if (pieces[next]?.isGlued && /^\p{L}/u.test(textAt(pieces, next)) && !currencyAt(pieces, next)) {
    return undefined
  }
  const places = /^\d0$/.test(digits) ? 3 : digits.length
  return { value: (Number(digits) * scale) / 10 ** places, next }
}

/** "triệu rưỡi", "triệu 2": one million is meant, and not said. */
function readSilentOne(pieces: Piece[], at: number): Read | undefined {
  const scale = SCALES.get(textAt(pieces, at)) ?? 0
  const fraction = scale >= 1e3 && readFraction(pieces, at + 1, scale)
  if (!fraction || !endsClause(pieces, fraction.next)) return undefined
  return HALF.has(textAt(pieces, at + 1)) || /^tri/.test(textAt(pieces, at))
    ? { value: 1, next: at }
    : undefined
}

/** "30k", "2tr5", "1 triệu 200 nghìn", "hai trăm nghìn", "50kđ" */
function readScaled(pieces: Piece[], from: number, below = Infinity): (Unit & Read) | undefined {
  const first = readNumeral(pieces, from) ?? readSilentOne(pieces, from)
  const unit = first && readScale(pieces, first.next)
  if (!unit || first.value * unit.scale >= below) return undefined
  // "30.000k" says the thousands twice.
  const isTwice = unit.scale === 1e3 && first.value >= 1e4 && first.value % 1e3 === 0
  const amount = { ...unit, value: first.value * (isTwice ? 1 : unit.scale) }
  if (unit.currencies || unit.scale < 1e3) return amount

  // "2m 100k" is a length and its price.
  const isLength = textAt(pieces, first.next) === 'm' && !pieces[unit.next]?.isGlued
  const rest = isLength ? undefined : readScaled(pieces, unit.next, unit.scale)
  if (rest) return { ...rest, value: amount.value + rest.value }
  const fraction = readFraction(pieces, unit.next, unit.scale)
  return fraction
    ? { ...amount, value: amount.value + fraction.value, next: fraction.next }
    : amount
}

const isDigits = (piece: Piece) => piece.isNumber

/** In this century, and no round price. */
const isYear = (value: number) => value > 2000 && value < 2040

/** Whether a number without a scale or a currency is a date, a time, a count, or part of a name. */
function isOther(pieces: Piece[], from: number, { value, next }: Read): boolean {
  const [before, number, after] = [pieces[from - 1], pieces[from], pieces[next]]
  return (
    isYear(value) ||
    isCounted(pieces, value, next) ||
    // "12 eggs 3"
    (from === 0 && /^[a-z]{2,}s$/.test(after?.text ?? '') && pieces.slice(next).some(isDigits)) ||
    value <= (NUMBERED.get(before?.text ?? '') ?? 0) ||
    // "25/12", "7:30", "last-7-days"
    isJoined(pieces, next) ||
    (isJoined(pieces, from - 1) && Boolean(pieces[from - 2]?.isNumber)) ||
    (after?.text === '-' && after.isGlued && Boolean(pieces[next + 1]?.isGlued)) ||
    after?.text === '%' ||
    before?.text === '#' ||
    // "a4", "7up", but "taxi50000"
    (value < 1000 &&
      ((Boolean(number?.isGlued) && /^\p{L}/u.test(before?.text ?? '')) ||
        (Boolean(after?.isGlued) && /^\p{L}/u.test(after?.text ?? ''))))
  )
}

/** Written as prices are: 25000, 1.250, 12.50. */
const isPrice = ({ value, digits = '' }: Numeral) =>
  /[.,]/.test(digits) || (value >= 1000 && value < 1e12 && value % 100 === 0)

type Amount = Omit<Found, 'clause' | 'start'>

/** "30", "$5", "5 USD", "50.000đ", "hai trăm" */
function readAmount(pieces: Piece[], from: number): Amount | undefined {
  const before = CURRENCY_SIGNS.get(textAt(pieces, from))
  const start = before ? from + 1 : from
  const scaled = readScaled(pieces, start)
  const read = scaled ?? readNumeral(pieces, start)
  if (!read) return undefined

  const { value, next } = read
  const isShort = !scaled && value < 100 && SHORT_DONG.has(textAt(pieces, next))
  const behind = isShort ? undefined : currencyAt(pieces, next)
  const currencies = scaled?.currencies ?? behind ?? before
  const amount = { value, currencies, next: behind ? next + 1 : next }
  if (scaled || currencies) {
    const isLength = !currencies && /^m$/.test(textAt(pieces, start + 1))
    return { ...amount, sign: isLength ? 'metres' : 'sure' }
  }
  if (isOther(pieces, start, read)) return undefined
  // "one coffee" and "bà Hai" name no price, "ăn trưa ba mươi" does.
  const isWord = !pieces[start]?.isNumber
  if (isWord && (value < 20 || !(value >= 100 || endsClause(pieces, next)))) return undefined
  return { ...amount, sign: isPrice(read) ? 'sure' : 'plain' }
}

/** Behind a phone number, which begins with a zero or a plus and may be written in groups. */
function skipPhone(pieces: Piece[], from: number): number {
  const isPhone = /^0\d/.test(textAt(pieces, from)) || textAt(pieces, from - 1) === '+'
  let digits = ''
  let at = from
  while (isPhone && digits.length < 10 && /^[\d.-]/.test(textAt(pieces, at))) {
    digits += textAt(pieces, at).replace(/\D/g, '')
    at++
  }
  return digits.length < 10 ? from : at
}

/** Words that lead to the price, and the lower end of "50-60k", go with it. */
function startOf(pieces: Piece[], from: number, behind: number): number {
  let at = from
  while (at > Math.max(behind, 1) && LEADS.has(textAt(pieces, at - 1))) at--
  const isRange = at === from - 1 && at > behind && isJoined(pieces, at) && pieces[at - 1]?.isNumber
  return pieces[isRange ? at - 1 : at]?.start ?? 0
}

/**
 * The amounts of money in a text, as people write and say them in English and Vietnamese. Dates, times,
 * periods, phone numbers and whatever is counted are none.
 */
export function findAmounts(text: string): MoneyToken[] {
  const pieces = cutIntoPieces(text)
  const found: Found[] = []
  let clause = 0
  let at = 0
  while (at < pieces.length) {
    const behindPhone = skipPhone(pieces, at)
    const amount = behindPhone > at ? undefined : readAmount(pieces, at)
    if (amount) {
      found.push({ ...amount, start: startOf(pieces, at, found.at(-1)?.next ?? 0), clause })
    }
    if (CLAUSE_ENDS.has(textAt(pieces, at))) clause++
    at = amount?.next ?? Math.max(behindPhone, at + 1)
  }

  const sure = found.filter(({ sign }) => sign === 'sure')
  return found
    .filter(({ sign, clause }) => {
      if (sign === 'sure' || !sure.length) return true
      return sign === 'metres' && !sure.some((other) => other.clause === clause)
    })
    .map(({ start, next, value, currencies }) => ({
      type: 'MONEY',
      value: Number(value.toPrecision(MAX_DIGITS)),
      start,
      end: pieces[next - 1]?.end ?? text.length,
      ...(currencies && { currencies }),
    }))
}
