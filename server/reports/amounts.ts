/*
 * Prepares lists of entries for reports by converting, adding up and filtering them. `total` adds
 * the amounts as they stand, so entries in several currencies have to go through `inCurrency`
 * first.
 */
import { type Hundredths, sum } from '../base/money.ts'
import { convert } from '../currencies/rates.ts'
import type { Entry } from '../transactions/entries.ts'

/** Converts all entries to one currency. Leaves out entries without an exchange rate. */
export function inCurrency<Kind extends Entry>(entries: readonly Kind[], currency: string): Kind[] {
  const convertEntry = (entry: Kind): Kind | undefined => {
    // Needs no exchange rate, so such entries are never left out.
    if (entry.currency === currency) return entry
    const amount = convert(entry.amount, entry.currency, currency)
    // Marks an entry without a rate, which the filter below then drops.
    if (amount === undefined) return undefined
    const splitFor = entry.splitFor.map((share) => ({
      ...share,
      amount: convert(share.amount, entry.currency, currency) ?? 0,
    }))
    return { ...entry, amount, currency, splitFor }
  }
  return entries.map(convertEntry).filter((entry) => entry !== undefined)
}

export const total = (entries: readonly Entry[]): Hundredths =>
  sum(entries.map((entry) => entry.amount))

export const ofType = <Kind extends Entry>(entries: readonly Kind[], type: Entry['type']) =>
  entries.filter((entry) => entry.type === type)
