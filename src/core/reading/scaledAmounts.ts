import {
  BEHIND_AMOUNTS,
  COUNTED,
  CURRENCY_NAMES,
  CURRENCY_SIGNS,
  DOLLAR_KINDS,
  GLUED_SCALES,
  HALF,
  MEASURED_IN_K,
  ROOTS,
  SCALES,
  SILENT_ONES,
  SLANG,
  SPENT,
  WORTH_BILLIONS,
} from './numberWords.ts'
import { type Numeral, type Read, readNumeral, readWords } from './numerals.ts'
import type { Pieces } from './pieces.ts'

interface Scale {
  scale: number
  /** For a word that says both, such as "kđ". */
  currencies?: readonly string[]
  next: number
}

interface ScaledAmount extends Read {
  currencies?: readonly string[]
  /** "5m" may be metres as well as millions. */
  isLength?: boolean
}

const currencyAt = (pieces: Pieces, at: number) =>
  CURRENCY_SIGNS.get(pieces.at(at).text) ?? CURRENCY_NAMES.get(pieces.at(at).text)

/** "Đài tệ" is money of Taiwan as well. */
const isDollars = (text: string) => /^(đô|do|dollars?|tệ)$/.test(text)

/** "50 euro", "210 đô Úc", "120 Canadian dollars" */
export function readCurrency(pieces: Pieces, at: number) {
  const [first, second] = [pieces.at(at).text, pieces.at(at + 1).text]
  const kind =
    (isDollars(first) && DOLLAR_KINDS.get(second)) || (isDollars(second) && DOLLAR_KINDS.get(first))
  const currencies = kind || currencyAt(pieces, at)
  return currencies && { currencies, next: kind ? at + 2 : at + 1 }
}

/** Nothing follows that a number could count: "một triệu hai", and also "... tiền điện". */
export const endsClause = (pieces: Pieces, at: number) =>
  (pieces.at(at).kind === 'sign' && !/[/%]/.test(pieces.at(at).text)) ||
  HALF.has(pieces.at(at).text) ||
  BEHIND_AMOUNTS.has(pieces.at(at).text)

/** "7 ngày", "5 kg". "50 ngày 5/3" is an amount and a date, and "bread 3.20 x2" a price. */
function isCounted(pieces: Pieces, value: number, at: number): boolean {
  const { text, isGlued } = pieces.at(at)
  const after = pieces.at(at + 1)
  // Of "2 x 11" and "35 x 2" the larger one is the price.
  const isTimes = text === 'x' && !isGlued && (after.isGlued || Number(after.text) < value)
  const isDated = value > 31 && /^(ng[àa]y|th[áa]ng|day|month)$/.test(text)
  return value <= (COUNTED.get(text) ?? 0) && !(after.kind === 'number' && (isDated || isTimes))
}

/** A number goes on behind one of these: "5/3", "7:30", "10-15". */
export const isJoint = (pieces: Pieces, at: number) =>
  /^[/:-]$/.test(pieces.at(at).text) &&
  pieces.at(at).isGlued &&
  pieces.at(at + 1).isGlued &&
  pieces.at(at + 1).kind === 'number'

/** "5 lít" is half a million where money went, and elsewhere petrol: "hết 5 lít", "lít rưỡi". */
function readSlang(pieces: Pieces, from: number, at: number): Scale | undefined {
  const { text } = pieces.at(at)
  const slang = SLANG.get(text)
  const after = pieces.at(at + 1)
  if (!slang || ROOTS.has(after.text)) return undefined
  const isSaidSo = HALF.has(after.text) || SPENT.has(pieces.at(from - 1).text)
  const isShort = after.kind === 'number' && /^\d$/.test(after.text) && endsClause(pieces, at + 2)
  const isClear = slang.isClear || isSaidSo || isShort
  return isClear && (slang.isAnywhere || isShort || endsClause(pieces, at + 1))
    ? { ...slang, next: at + 1 }
    : undefined
}

/** What tells how much the number before it is worth: "k", "triệu", and in one word "kđ", "trđ". */
function readScale(pieces: Pieces, from: number, numeral: Numeral): Scale | undefined {
  const at = numeral.next
  const { text, isGlued } = pieces.at(at)
  const next = at + 1
  // Of "2 m&m" only the number counts.
  if (text === 'm' && !isGlued && next < pieces.length) return undefined
  // "4k tv", "5k run"
  if (text === 'k' && MEASURED_IN_K.has(pieces.at(next).text)) return undefined
  // "4 ng" are people, "500 ng" thousands. So "3n2đ" is a journey, and "50n" an amount.
  if (/^ng?$/.test(text) && numeral.value < 20) return undefined
  if (GLUED_SCALES.has(text) && !isGlued) return undefined
  // "Lunch 12 ty!" thanks for something.
  if (text === 'ty' && !pieces.some(({ text: word }) => WORTH_BILLIONS.has(word))) return undefined
  const slang = readSlang(pieces, from, at)
  if (slang) return slang
  const scale = SCALES.get(text)
  if (scale) return { scale, next, ...(/^p(ence)?$/.test(text) && { currencies: ['GBP'] }) }
  const [, short = '', currency = ''] = /^(k|tr)(.+)$/.exec(text) ?? []
  const currencies = CURRENCY_NAMES.get(currency) ?? CURRENCY_SIGNS.get(currency)
  return currencies && { scale: SCALES.get(short) ?? 1, currencies, next }
}

/** Whether the digits behind a scale are a number of their own, as in "3 triệu 5/3" and "2 triệu 3 người". */
const isApart = (pieces: Pieces, at: number, digits: string) =>
  isJoint(pieces, at + 1) || isCounted(pieces, Number(digits), at + 1)

/**
 * What follows a scale without one of its own is a part of it: "2tr5", "3 triệu 5", "1tr250", "2 triệu
 * rưỡi".
 */
function readFraction(pieces: Pieces, at: number, scale: number): Read | undefined {
  const { kind, text, isGlued } = pieces.at(at)
  if (HALF.has(text)) return { value: scale / 2, next: at + 1 }
  if (kind === 'number') {
    // Hundreds behind thousands are said in full words only: "1 grand 200", "7 ngàn 5 một ký".
    const { text: unit } = pieces.at(at - 1)
    const isPriceOfOne =
      /^(ngàn|nghìn)$/.test(unit) && /^\d$/.test(text) && endsClause(pieces, at + 1)
    const isMillions = scale > 1e3 || /^(grand|thousand)$/.test(unit) || isPriceOfOne
    if (!/^\d{1,3}$/.test(text) || !(isGlued || isMillions)) return undefined
    // Nothing can come between in "1tr2 tháng 7", but "30k1 ly" is one glass.
    if (!(isGlued && isMillions) && isApart(pieces, at, text)) return undefined
    const after = pieces.at(at + 1)
    const isName = after.kind === 'word' && after.isGlued && !currencyAt(pieces, at + 1)
    if (isName) return undefined
    // "1tr50" is written like "1tr5" and "1tr55", with a decimal mark of its own.
    const value = isGlued ? (Number(text) * scale) / 10 ** text.length : partOf(scale, text)
    return { value, next: at + 1 }
  }
  // "a thousand and fifty"
  const isJoined = text === 'and' && pieces.at(at - 1).text === 'thousand'
  const words = readWords(pieces, isJoined ? at + 1 : at)
  if (!words || !(words.value >= 100 || endsClause(pieces, words.next))) return undefined
  return { value: partOf(scale, String(words.value)), next: words.next }
}

/** What is said: "3 triệu 5" is half a million more, but with "một triệu năm mươi" thousands are meant. */
const partOf = (scale: number, digits: string) =>
  (Number(digits) * scale) / 10 ** (/^\d0$/.test(digits) ? 3 : digits.length)

/** "triệu rưỡi", "triệu 2": one million is meant, and not said. */
function readSilentOne(pieces: Pieces, at: number): Numeral | undefined {
  const { text } = pieces.at(at)
  const scale = SILENT_ONES.has(text) && (SCALES.get(text) ?? SLANG.get(text)?.scale)
  const fraction = scale && readFraction(pieces, at + 1, scale)
  // "Rau củ 340" are vegetables.
  if (SLANG.has(text) && /^\d\d/.test(pieces.at(at + 1).text)) return undefined
  return fraction && endsClause(pieces, fraction.next) ? { value: 1, next: at } : undefined
}

/** "30k", "2tr5", "1 triệu 200 nghìn", "hai trăm nghìn", "50kđ" */
export function readScaled(pieces: Pieces, from: number): ScaledAmount | undefined {
  const numeral = readNumeral(pieces, from) ?? readSilentOne(pieces, from)
  return numeral && readParts(pieces, from, numeral, Infinity)
}

/** The number with its scale, and then the smaller ones that belong to it. */
function readParts(
  pieces: Pieces,
  from: number,
  numeral: Numeral,
  below: number,
): ScaledAmount | undefined {
  const unit = readScale(pieces, from, numeral)
  if (!unit || Math.max(numeral.value, 1) * unit.scale >= below) return undefined
  const { scale, next, currencies } = unit
  // "30.000k" says the thousands twice.
  const isTwice = scale === 1e3 && numeral.value >= 1e4 && numeral.value % 1e3 === 0
  const value = numeral.value * (isTwice ? 1 : scale)
  const isLength = pieces.at(numeral.next).text === 'm'
  // "2m 100k" is a length and its price.
  const isApartFromNext = isLength && !pieces.at(next).isGlued
  const isWhole = (currencies && scale < 1e4) || scale < 1e3 || !Number.isInteger(numeral.value)
  if (isWhole || isApartFromNext) return { value, next, currencies, isLength }

  const further = readNumeral(pieces, next)
  const rest =
    (further && readParts(pieces, next, further, scale)) ?? readFraction(pieces, next, scale)
  return rest
    ? { isLength, currencies, ...rest, value: value + rest.value }
    : { value, next, currencies, isLength }
}
