import {
  analyzeAmount,
  chooseCurrency,
  toRecordedAmount,
} from '../../src/core/reading/analyzeAmount.ts'
import { cutDate } from '../../src/core/reading/cutDate.ts'
import { directionOf, findClearDirection } from '../../src/core/reading/directionOf.ts'
import { readMessage } from '../../src/core/reading/readMessage.ts'
import { localTime, timeOf } from '../base/clock.ts'
import { now } from '../base/time.ts'

// Reads what somebody tells the assistant about a payment. Amounts, dates and incomes are read as on the device.

/** What a payment most likely is for, among the categories of its type. */
function categoryOf(text: string): string {
  const isIncome = directionOf(text) === 'INCOME'
  const likely = Object.entries(readMessage(text).categories)
    .filter(([category]) => category.endsWith('-income') === isIncome)
    .sort(([, one], [, other]) => other - one)
  return likely[0]?.[0] ?? ''
}

export function analyzeMessage(message: string, zone: string, ownCurrency = '', language = '') {
  const text = message.normalize('NFC')
  const { date, dateless } = cutDate(text, localTime(now(), zone), language)
  const money = analyzeAmount(dateless)
  return {
    amount: money ? toRecordedAmount(money, ownCurrency) : null,
    currency: money?.currencies ? chooseCurrency(money.currencies, ownCurrency) : null,
    date: date === undefined ? null : timeOf(date, zone),
    // What the words leave open, the device decides: it knows the whole message, and what was asked.
    type: findClearDirection(text) ?? null,
    category: categoryOf(text),
    description: money?.description ?? dateless.replace(/\s+/g, ' ').trim(),
    tags: [],
  }
}
