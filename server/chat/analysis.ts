import { analyzeAmount, chooseCurrency, markAmounts } from '../../src/core/reading/analyzeAmount.ts'
import { createJudge } from '../../src/core/reading/createJudge.ts'
import { isClearlySpent, judgeDirection } from '../../src/core/reading/judgeSentence.ts'
import { featuresOfSentence } from '../../src/core/reading/sentenceFeatures.ts'
import { DAY, isOurTime, MINUTE, now } from '../base/time.ts'
import { CATEGORY_KINDS, CATEGORY_WEIGHTS } from './categoryWeights.ts'

// Reads what somebody tells the assistant about a payment. Amounts and incomes are read as on the device.
// Vietnamese is often typed without accents; such a form is listed only where it cannot be taken for
// another word ("lai" may be interest, but also "again").

/** Finds any of the words, which a comma separates. */
const wordsOf = (words: string) =>
  new RegExp(`(?<!\\p{L})(?:${words.trim().replace(/\s*,\s*/g, '|')})(?!\\p{L})`, 'iu')

const judgeCategory = createJudge(CATEGORY_KINDS, CATEGORY_WEIGHTS)

const DAYS_AGO: [days: number, words: RegExp][] = [
  [2, wordsOf('hôm kia, hom kia, the day before yesterday')],
  [1, wordsOf('hôm qua, hom qua, tối qua, toi qua, yesterday, last night')],
  [0, wordsOf('hôm nay, hom nay, today')],
]

/** "2/3", "25/12/2026", but "1/2 con gà" is half a chicken. */
const WRITTEN_DATE =
  /(?:(?:ngày|on)\s)?(?<![\d/])(\d{1,2})\/(\d{1,2})(?:\/(\d{4}))?(?![\d/]|\s*(?:con|kg|ký|cân|lít)\b)/iu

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

/** What the words most likely are about, among the categories of its type. */
function categoryOf(marked: string, isIncome: boolean): string {
  const likely = Object.entries(judgeCategory(featuresOfSentence(marked)))
    .filter(([category]) => category.endsWith('-income') === isIncome)
    .sort(([, one], [, other]) => other - one)
  return likely[0]?.[0] ?? ''
}

export function analyzeMessage(message: string, utcOffsetInMinutes: number, ownCurrency?: string) {
  const text = message.normalize('NFC')
  const when = findDate(text, utcOffsetInMinutes * MINUTE)
  const dateless = when ? text.replace(when.written, ' ') : text
  const money = analyzeAmount(dateless)
  const marked = markAmounts(text)
  const isIncome = judgeDirection(marked) === 'INCOME'
  return {
    amount: money?.amount ?? null,
    currency: money?.currencies ? chooseCurrency(money.currencies, ownCurrency ?? '') : null,
    date: when?.date ?? null,
    // What the words leave open, a tutorial that runs on the device decides.
    type: isIncome ? 'INCOME' : isClearlySpent(marked) ? 'EXPENSE' : null,
    category: categoryOf(marked, isIncome),
    description: money?.description ?? dateless.replace(/\s+/g, ' ').trim(),
    tags: [],
  }
}
