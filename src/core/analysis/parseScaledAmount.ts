import {
  COUNTED_WORDS,
  CURRENCY_NAMES,
  CURRENCY_SIGNS,
  DOLLAR_COUNTRIES,
  HALF_WORDS,
  MEASURED_IN_K,
  ROOT_VEGETABLES,
  SLANG_UNITS,
  UNIT_SCALES,
  UNITS_WITHOUT_NUMBER,
  UNITS_WITHOUT_SPACE,
  WORDS_ABOUT_BILLIONS,
  WORDS_AFTER_AMOUNTS,
  WORDS_BEFORE_PRICES,
} from './numberWords.ts'
import {
  type ParsedNumeral,
  type ParsedValue,
  parseNumberWords,
  parseNumeral,
} from './parseNumeral.ts'
import type { TextPieces } from './textPieces.ts'

/** A unit such as "k" or "triệu" (million). */
interface Scale {
  scale: number
  /** Set if the unit contains the currency, as in "kđ". */
  currencies?: readonly string[]
  next: number
}

interface ScaledAmount extends ParsedValue {
  currencies?: readonly string[]
  /** Whether the amount can also be a length. For example, "5m" means 5 million or 5 metres. */
  isLength?: boolean
}

const getCurrencies = (pieces: TextPieces, at: number) =>
  CURRENCY_SIGNS.get(pieces.at(at).text) ?? CURRENCY_NAMES.get(pieces.at(at).text)

/** Whether a word can be combined with a country to name a currency, as in "đô Úc" (Australian dollars). */
const isDollars = (text: string) => /^(đô|do|dollars?|tệ)$/.test(text)

/** Parses the currency after an amount, as in "50 euro", "210 đô Úc" and "120 Canadian dollars". */
export function parseCurrency(pieces: TextPieces, at: number) {
  const [first, second] = [pieces.at(at).text, pieces.at(at + 1).text]
  const kind =
    (isDollars(first) && DOLLAR_COUNTRIES.get(second)) ||
    (isDollars(second) && DOLLAR_COUNTRIES.get(first))
  const currencies = kind || getCurrencies(pieces, at)
  return currencies && { currencies, next: kind ? at + 2 : at + 1 }
}

/** Whether an amount can end before this word or sign. It cannot end before something that the number counts. */
export const isEndOfClause = (pieces: TextPieces, at: number) =>
  (pieces.at(at).kind === 'sign' && !/[/%]/.test(pieces.at(at).text)) ||
  HALF_WORDS.has(pieces.at(at).text) ||
  WORDS_AFTER_AMOUNTS.has(pieces.at(at).text)

/**
 * Whether a number is a quantity, as in "7 ngày" (7 days) and "5 kg". In "50 ngày 5/3" (50 on 5 March) and "bread
 * 3.20 x2", it is a price.
 */
function isQuantity(pieces: TextPieces, value: number, at: number): boolean {
  const { text, isAttached } = pieces.at(at)
  const after = pieces.at(at + 1)
  // In "2 x 11" and "35 x 2", the larger number is the price.
  const isTimes = text === 'x' && !isAttached && (after.isAttached || Number(after.text) < value)
  const isDated = value > 31 && /^(ng[àa]y|th[áa]ng|day|month)$/.test(text)
  return (
    value <= (COUNTED_WORDS.get(text) ?? 0) && !(after.kind === 'number' && (isDated || isTimes))
  )
}

/** Whether a sign connects two numbers, as in "5/3", "7:30" and "10-15". */
export const isNumberConnector = (pieces: TextPieces, at: number) =>
  /^[/:-]$/.test(pieces.at(at).text) &&
  pieces.at(at).isAttached &&
  pieces.at(at + 1).isAttached &&
  pieces.at(at + 1).kind === 'number'

/**
 * Parses slang for units of money. "5 lít" means 500,000 after words such as "hết" (cost), and 5 litres elsewhere.
 */
function readSlang(pieces: TextPieces, from: number, at: number): Scale | undefined {
  const { text } = pieces.at(at)
  const slang = SLANG_UNITS.get(text)
  const after = pieces.at(at + 1)
  if (!slang || ROOT_VEGETABLES.has(after.text)) return undefined
  const isAmount = HALF_WORDS.has(after.text) || WORDS_BEFORE_PRICES.has(pieces.at(from - 1).text)
  const isShort =
    after.kind === 'number' && /^\d$/.test(after.text) && isEndOfClause(pieces, at + 2)
  const isClear = slang.isClear || isAmount || isShort
  return isClear && (slang.isAnywhere || isShort || isEndOfClause(pieces, at + 1))
    ? { ...slang, next: at + 1 }
    : undefined
}

/**
 * Parses the unit after a number, such as "k" and "triệu" (million). The unit can contain the currency, as in "kđ".
 */
function readScale(pieces: TextPieces, from: number, numeral: ParsedNumeral): Scale | undefined {
  const at = numeral.next
  const { text, isAttached } = pieces.at(at)
  const next = at + 1
  // Excludes "2 m&m".
  if (text === 'm' && !isAttached && next < pieces.length) return undefined
  // Excludes "4k tv" and "5k run".
  if (text === 'k' && MEASURED_IN_K.has(pieces.at(next).text)) return undefined
  // "4 ng" is 4 people, but "500 ng" is 500,000. "3n2đ" is 3 days and 2 nights, but "50n" is 50,000.
  if (/^ng?$/.test(text) && numeral.value < 20) return undefined
  if (UNITS_WITHOUT_SPACE.has(text) && !isAttached) return undefined
  // In "lunch 12 ty!", "ty" means "thank you".
  if (text === 'ty' && !pieces.some(({ text: word }) => WORDS_ABOUT_BILLIONS.has(word)))
    return undefined
  const slang = readSlang(pieces, from, at)
  if (slang) return slang
  const scale = UNIT_SCALES.get(text)
  if (scale) return { scale, next, ...(/^p(ence)?$/.test(text) && { currencies: ['GBP'] }) }
  const [, short = '', currency = ''] = /^(k|tr)(.+)$/.exec(text) ?? []
  const currencies = CURRENCY_NAMES.get(currency) ?? CURRENCY_SIGNS.get(currency)
  return currencies && { scale: UNIT_SCALES.get(short) ?? 1, currencies, next }
}

/**
 * Whether the digits after a unit are a separate number, as in "3 triệu 5/3" (a date) and "2 triệu 3 người" (3
 * people).
 */
const isOtherNumber = (pieces: TextPieces, at: number, digits: string) =>
  isNumberConnector(pieces, at + 1) || isQuantity(pieces, Number(digits), at + 1)

/** Parses the fraction after a unit. "2tr5" and "2 triệu rưỡi" are 2.5 million, and "1tr250" is 1.25 million. */
function readFraction(pieces: TextPieces, at: number, scale: number): ParsedValue | undefined {
  const { kind, text, isAttached } = pieces.at(at)
  if (HALF_WORDS.has(text)) return { value: scale / 2, next: at + 1 }
  if (kind === 'number') {
    // After thousands, a fraction is possible only if the unit is a full word, as in "1 grand 200" and "7 ngàn 5 một
    // ký" (7,500 per kilo).
    const { text: unit } = pieces.at(at - 1)
    const isPriceOfOne =
      /^(ngàn|nghìn)$/.test(unit) && /^\d$/.test(text) && isEndOfClause(pieces, at + 1)
    const isMillions = scale > 1e3 || /^(grand|thousand)$/.test(unit) || isPriceOfOne
    if (!/^\d{1,3}$/.test(text) || !(isAttached || isMillions)) return undefined
    // "1tr2 tháng 7" is 1.2 million in July, but "30k1 ly" is 30,000 for one glass.
    if (!(isAttached && isMillions) && isOtherNumber(pieces, at, text)) return undefined
    const after = pieces.at(at + 1)
    const isName = after.kind === 'word' && after.isAttached && !getCurrencies(pieces, at + 1)
    if (isName) return undefined
    // Without spaces, the digits are decimals: "1tr50" is 1.5 million.
    const value = isAttached ? (Number(text) * scale) / 10 ** text.length : getFraction(scale, text)
    return { value, next: at + 1 }
  }
  // Skips "and" in "a thousand and fifty".
  const isJoined = text === 'and' && pieces.at(at - 1).text === 'thousand'
  const words = parseNumberWords(pieces, isJoined ? at + 1 : at)
  if (!words || !(words.value >= 100 || isEndOfClause(pieces, words.next))) return undefined
  return { value: getFraction(scale, String(words.value)), next: words.next }
}

/**
 * Returns the value of digits that are separated from the unit before them. It is 500,000 in "3 triệu 5", but 50,000
 * in "một triệu 50".
 */
const getFraction = (scale: number, digits: string) =>
  (Number(digits) * scale) / 10 ** (/^\d0$/.test(digits) ? 3 : digits.length)

/**
 * Parses an amount that starts with a unit, because "one" was omitted. "Triệu rưỡi" is 1.5 million, and "triệu 2" is
 * 1.2 million.
 */
function readSilentOne(pieces: TextPieces, at: number): ParsedNumeral | undefined {
  const { text } = pieces.at(at)
  const scale =
    UNITS_WITHOUT_NUMBER.has(text) && (UNIT_SCALES.get(text) ?? SLANG_UNITS.get(text)?.scale)
  const fraction = scale && readFraction(pieces, at + 1, scale)
  // In "rau củ 340", "rau củ" is vegetables.
  if (SLANG_UNITS.has(text) && /^\d\d/.test(pieces.at(at + 1).text)) return undefined
  return fraction && isEndOfClause(pieces, fraction.next) ? { value: 1, next: at } : undefined
}

/** Parses an amount with one or more units, such as "30k", "2tr5", "1 triệu 200 nghìn" (1.2 million) and "50kđ". */
export function parseScaledAmount(pieces: TextPieces, from: number): ScaledAmount | undefined {
  const numeral = parseNumeral(pieces, from) ?? readSilentOne(pieces, from)
  return numeral && readParts(pieces, from, numeral, Infinity)
}

/**
 * Parses a number with its unit, and any smaller units after it, as in "1 triệu 200 nghìn". All units must be smaller
 * than `below`.
 */
function readParts(
  pieces: TextPieces,
  from: number,
  numeral: ParsedNumeral,
  below: number,
): ScaledAmount | undefined {
  const unit = readScale(pieces, from, numeral)
  if (!unit || Math.max(numeral.value, 1) * unit.scale >= below) return undefined
  const { scale, next, currencies } = unit
  // "30.000k" is 30,000.
  const hasThousandsTwice = scale === 1e3 && numeral.value >= 1e4 && numeral.value % 1e3 === 0
  const value = numeral.value * (hasThousandsTwice ? 1 : scale)
  const isLength = pieces.at(numeral.next).text === 'm'
  // "2m 100k" is a length and a price.
  const isBeforePrice = isLength && !pieces.at(next).isAttached
  const isComplete = (currencies && scale < 1e4) || scale < 1e3 || !Number.isInteger(numeral.value)
  if (isComplete || isBeforePrice) return { value, next, currencies, isLength }

  const nextNumeral = parseNumeral(pieces, next)
  const rest =
    (nextNumeral && readParts(pieces, next, nextNumeral, scale)) ??
    readFraction(pieces, next, scale)
  return rest
    ? { isLength, currencies, ...rest, value: value + rest.value }
    : { value, next, currencies, isLength }
}
