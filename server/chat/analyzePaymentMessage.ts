import {
  analyzeAmount,
  chooseCurrency,
  toRecordedAmount,
} from '../../src/core/analysis/analyzeAmount.ts'
import { analyzeText } from '../../src/core/analysis/analyzeText.ts'
import { extractDate } from '../../src/core/analysis/extractDate.ts'
import { findClearDirection, findDirection } from '../../src/core/analysis/findDirection.ts'
import { now } from '../base/time.ts'
import { fromLocalTime, toLocalTime } from '../base/timeZone.ts'

// Analyzes messages about payments. The app uses the same functions for amounts, dates and incomes.

/** Returns the most likely category of the payment that a message describes. */
function findCategory(text: string): string {
  const isIncome = findDirection(text) === 'INCOME'
  const ranked = Object.entries(analyzeText(text).categories)
    .filter(([category]) => category.endsWith('-income') === isIncome)
    .sort(([, one], [, other]) => other - one)
  return ranked[0]?.[0] ?? ''
}

export function analyzePaymentMessage(
  message: string,
  timeZone: string,
  defaultCurrency = '',
  language = '',
) {
  const text = message.normalize('NFC')
  const { date, dateless } = extractDate(text, toLocalTime(now(), timeZone), language)
  const money = analyzeAmount(dateless)
  return {
    amount: money ? toRecordedAmount(money, defaultCurrency) : null,
    currency: money?.currencies ? chooseCurrency(money.currencies, defaultCurrency) : null,
    date: date === undefined ? null : fromLocalTime(date, timeZone),
    // Leave ambiguous types to the app, which knows the rest of the conversation.
    type: findClearDirection(text) ?? null,
    category: findCategory(text),
    description: money?.description ?? dateless.replace(/\s+/g, ' ').trim(),
    tags: [],
  }
}
