import { type Cents, sum } from '../base/money.ts'
import { convert } from '../currencies/rates.ts'
import type { Transaction } from '../transactions/transaction.ts'

/** All transactions in one currency; one without an exchange rate is no money and left out. */
export function inCurrency(rows: readonly Transaction[], currency: string): Transaction[] {
  return rows.flatMap((row) => {
    const amount = convert(row.amount, row.currency, currency)
    if (amount === undefined) return []
    const splitFor = row.splitFor.map((share) => ({
      ...share,
      amount: convert(share.amount, row.currency, currency) ?? 0,
    }))
    return [{ ...row, amount, currency, splitFor }]
  })
}

export const total = (rows: readonly Transaction[]): Cents => sum(rows.map((row) => row.amount))

export const ofType = (rows: readonly Transaction[], type: Transaction['type']) =>
  rows.filter((row) => row.type === type)
