import {
  analyzeAmount,
  chooseCurrency,
  toRecordedAmount,
} from '../../src/core/reading/analyzeAmount.ts'
import { cutDate } from '../../src/core/reading/cutDate.ts'
import { directionOf, findClearDirection } from '../../src/core/reading/directionOf.ts'
import { readMessage } from '../../src/core/reading/readMessage.ts'
import { now } from '../base/time.ts'
import { fromLocalTime, toLocalTime } from '../base/timeZone.ts'

// Analyzes messages about payments. The app uses the same functions for amounts, dates and incomes.

/** Returns the most likely category of the payment that a message describes. */
function findCategory(text: string): string {
  const isIncome = directionOf(text) === 'INCOME'
  const ranked = Object.entries(readMessage(text).categories)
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
  const { date, dateless } = cutDate(text, toLocalTime(now(), timeZone), language)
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
