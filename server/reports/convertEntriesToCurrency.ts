/*
 * Brings entries into a single currency so that their amounts can be added, and offers the small
 * filter and sum that the other reports build on. The input entries are left unchanged.
 */
import { type Hundredths, sumHundredths } from '../base/money.ts'
import { convertAmount } from '../currencies/exchangeRates.ts'
import type { Entry } from '../transactions/entries.ts'

/** Converts the amounts of transactions to one currency. Skips transactions without an exchange rate. */
export function convertEntriesToCurrency<Kind extends Entry>(
  entries: readonly Kind[],
  currency: string,
): Kind[] {
  const convertEntry = (entry: Kind): Kind | undefined => {
    // Needs no exchange rate, and passes on the same object.
    if (entry.currency === currency) return entry
    const amount = convertAmount(entry.amount, entry.currency, currency)
    if (amount === undefined) return undefined
    // Shares are converted one by one, so after rounding they may not add up exactly to the
    // converted amount.
    const splitFor = entry.splitFor.map((share) => ({
      ...share,
      amount: convertAmount(share.amount, entry.currency, currency) ?? 0,
    }))
    return { ...entry, amount, currency, splitFor }
  }
  return entries.map(convertEntry).filter((entry) => entry !== undefined)
}

export const sumEntries = (entries: readonly Entry[]): Hundredths =>
  sumHundredths(entries.map((entry) => entry.amount))

export const filterByType = <Kind extends Entry>(entries: readonly Kind[], type: Entry['type']) =>
  entries.filter((entry) => entry.type === type)
