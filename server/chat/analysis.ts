import { DAY, isOurTime, MINUTE, now } from '../base/time.ts'

// Reads what somebody tells the assistant about a payment. Vietnamese is often typed without
// accents; such a form is listed only where it cannot be taken for another word ("lai" may be
// interest, but also "again").

/** Finds any of the words, which a comma separates. */
const wordsOf = (words: string) =>
  new RegExp(`(?<!\\p{L})(?:${words.trim().replace(/\s*,\s*/g, '|')})(?!\\p{L})`, 'iu')

const INCOME = wordsOf(`
  lương(?! khô), thưởng(?! thức), hoa hồng, lãi, thu nhập, cổ tức, hoàn tiền, bán,
  nhận (?:được|tiền|lương),
  luong(?! kho), tien thuong, tien hoa hong, tien lai, thu nhap, co tuc, hoan tien,
  nhan (?:duoc|tien|luong),
  salary, wages?, bonus, commission, interest, dividends?, income, refund, sold, received, got paid
`)

/** Whoever buys or pays does not earn, even when it is about wages, interest or the tax on them. */
const SPENDING = wordsOf(`
  mua, trả, đóng, nộp, thuế,
  tra (?:luong|tien|lai), thue thu nhap,
  bought, buy, (?<!got )paid, pay, tax(?:es)?
`)

const PASSIVE_INCOME = wordsOf('lãi, cổ tức, tien lai, co tuc, interest, dividends?')

const JARS: [category: string, words: RegExp][] = [
  ['give', wordsOf('quà, tặng, từ thiện, qua tang, tu thien, gifts?, donat(?:e|ed|ion), charity')],
  [
    'play',
    wordsOf('phim, games?, du lịch, du lich, karaoke, movies?, cinema, travel, holiday, concert'),
  ],
  [
    'education',
    // Who books a room or a taxi reads nothing.
    wordsOf(`
      học, sách, hoc phi, khoa hoc, mua sach,
      school, books?(?! (?:an?|the) ), courses?, tuition, education
    `),
  ],
  [
    'financial-freedom',
    wordsOf(`
      đầu tư, chứng khoán, cổ phiếu, dau tu, chung khoan, co phieu, stocks?, invest(?:ed|ment)?
    `),
  ],
  ['long-term', wordsOf('tiết kiệm, tiet kiem, savings?')],
]

const CURRENCIES: [code: string, signs: RegExp][] = [
  ['USD', /\$|(?<!\p{L})(?:usd|dollars?|đô(?: la)?)(?!\p{L})/iu],
  ['EUR', /€|(?<!\p{L})(?:eur|euros?)(?!\p{L})/iu],
  // "50kđ" and "50.000đ" have it right behind the amount.
  ['VND', /(?<=\d\s?(?:k|tr)?)(?:vnđ|vnd|đồng|đ)(?!\p{L})|(?<!\p{L})(?:vnđ|vnd|đồng)(?!\p{L})/iu],
]

const DAYS_AGO: [days: number, words: RegExp][] = [
  [2, wordsOf('hôm kia, hom kia, the day before yesterday')],
  [1, wordsOf('hôm qua, hom qua, tối qua, toi qua, yesterday, last night')],
  [0, wordsOf('hôm nay, hom nay, today')],
]

const WRITTEN_DATE = /(?:(?:ngày|on)\s)?(?<![\d/])(\d{1,2})\/(\d{1,2})(?:\/(\d{4}))?(?![\d/])/iu

const UNITS: [factor: number, names: string[]][] = [
  [1e9, ['tỷ', 'tỉ', 'ty', 'billion']],
  [1e6, ['triệu', 'trieu', 'tr', 'million', 'm']],
  [1e3, ['nghìn', 'nghin', 'ngàn', 'ngan', 'thousand', 'k']],
]

const NUMBER = '\\d+(?:[.,]\\d+)*'
const UNIT = UNITS.flatMap(([, names]) => names).join('|')
const HALF = 'rưỡi|ruoi'

/** "30", "30k", "1.500.000", "1tr5", "2 triệu rưỡi", "1 triệu 200 nghìn" */
const AMOUNT = new RegExp(
  `(?<![\\p{L}\\d.,/])${NUMBER}(?:\\s?(?:${UNIT})(?:\\s?${NUMBER}\\s?(?:${UNIT}))*(?:\\d+|\\s?(?:${HALF}))?)?(?![\\p{L}\\d/])`,
  'giu',
)
const PART = new RegExp(`(${NUMBER}|${HALF})\\s?(${UNIT})?`, 'giu')

const factorOf = (unit: string | undefined) =>
  UNITS.find(([, names]) => names.includes(unit?.toLowerCase() ?? ''))?.[0]

/** A separator before exactly three digits groups thousands; any other is the decimal mark. */
function readNumber(text: string): number {
  const digits = text.split(/[.,]/)
  const last = digits.at(-1) ?? ''
  if (digits.length === 1 || last.length === 3) return Number(digits.join(''))
  return Number(`${digits.slice(0, -1).join('')}.${last}`)
}

function readAmount(text: string): number {
  let total = 0
  let unitBefore: number | undefined
  for (const [, number = '', unit] of text.matchAll(PART)) {
    const factor = factorOf(unit)
    // What follows a unit without one of its own is a fraction of it: "1tr5" is one and a half.
    if (unitBefore && !factor) {
      total += Number(/\d/.test(number) ? `0.${number}` : 0.5) * unitBefore
    } else {
      total += readNumber(number) * (factor ?? 1)
    }
    unitBefore = factor
  }
  return Math.round(total * 100) / 100
}

function findAmount(text: string) {
  const found = [...text.matchAll(AMOUNT)].map(([written]) => ({
    written,
    amount: readAmount(written),
  }))
  return found.reduce<(typeof found)[number] | undefined>(
    (largest, next) => (largest && largest.amount >= next.amount ? largest : next),
    undefined,
  )
}

function findDate(text: string, offset: number): { written: string; date: number } | undefined {
  for (const [days, words] of DAYS_AGO) {
    const written = words.exec(text)?.[0]
    if (written) return { written, date: now() - days * DAY }
  }
  const [written, first, second, year] = WRITTEN_DATE.exec(text) ?? []
  if (!written) return undefined
  const date = dayOfYear(Number(first), Number(second), year, offset)
  return date !== undefined && isOurTime(date) ? { written, date } : undefined
}

/** Day before month, as both languages' speakers here write it, unless only the reverse is a date. */
function dayOfYear(first: number, second: number, year: string | undefined, offset: number) {
  const [day, month] = second > 12 ? [second, first] : [first, second]
  const local = new Date(now() + offset)
  const thisYear = local.getUTCFullYear()
  local.setUTCFullYear(Number(year ?? thisYear), month - 1, day)
  if (month > 12 || local.getUTCMonth() !== month - 1) return undefined
  if (!year && local.getTime() - offset > now()) local.setUTCFullYear(thisYear - 1)
  return local.getTime() - offset
}

function categoryOf(text: string, isIncome: boolean): string {
  if (isIncome) return PASSIVE_INCOME.test(text) ? 'passive-income' : 'active-income'
  return JARS.find(([, words]) => words.test(text))?.[0] ?? 'necessities'
}

/** What leads to a price says nothing without it. */
const LEAD = /(?:\s(?:for|at|hết|het|mất|giá)|\s*[:=-])\s*$/iu

function without(text: string, part: string | undefined): string {
  const start = part ? text.indexOf(part) : -1
  if (!part || start < 0) return text
  return `${text.slice(0, start).replace(LEAD, '')} ${text.slice(start + part.length)}`
}

export function analyzeMessage(message: string, utcOffsetInMinutes: number) {
  const text = message.normalize('NFC')
  const [currency, signs] = CURRENCIES.find(([, pattern]) => pattern.test(text)) ?? []
  const plain = signs ? text.replace(signs, ' ') : text
  const when = findDate(plain, utcOffsetInMinutes * MINUTE)
  const dateless = without(plain, when?.written)
  const money = findAmount(dateless)
  const isIncome = INCOME.test(text) && !SPENDING.test(text)
  return {
    amount: money?.amount ?? null,
    currency: currency ?? null,
    date: when?.date ?? null,
    type: isIncome ? 'INCOME' : 'EXPENSE',
    category: categoryOf(text, isIncome),
    description: without(dateless, money?.written).replace(/\s+/g, ' ').trim(),
    tags: [],
  }
}
