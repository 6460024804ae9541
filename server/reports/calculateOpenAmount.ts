import { type Hundredths, sumHundredths } from '../base/money.ts'

/**
 * A payment that changes how much two members owe each other: either a share of a bill, or money that one of
 * them sent to the other. The amount is negative if the first member owes it.
 */
export interface BalanceChange {
  date: number
  amount: Hundredths
  isSent: boolean
}

export interface Period {
  from: number
  to: number
}

/** Returns the part of an amount that pays back a debt. A debt and its repayment have opposite signs. */
const getSettlingPart = (debt: Hundredths, amount: Hundredths): Hundredths =>
  debt * amount < 0 ? Math.sign(amount) * Math.min(Math.abs(debt), Math.abs(amount)) : 0

/**
 * Returns how much two members still owe each other for the payments of a period. `balance` is their total
 * debt today, and `changes` contains all payments since the start of the period, oldest first.
 *
 * Bills of the same period cancel each other out. Money that a member sends pays
 * back the latest open debts first. Payments after the period are grouped into
 * periods of the same length, so that each debt belongs to exactly one period.
 */
export function calculateOpenAmount(
  changes: readonly BalanceChange[],
  balance: Hundredths,
  { from, to }: Period,
): Hundredths {
  const getPeriodIndex = (date: number) =>
    date <= to ? 0 : 1 + Math.floor((date - to - 1) / (to - from + 1))
  /** The open debts from before the period, from the period, and from later periods. All have the same sign. */
  const open: [Hundredths, Hundredths, Hundredths] = [
    balance - sumHundredths(changes.map(({ amount }) => amount)),
    0,
    0,
  ]
  let period = 0
  let current: Hundredths = 0

  /** Pays back open debts with an amount, the latest debt first. Returns the rest of the amount. */
  function settle(amount: Hundredths): Hundredths {
    let rest = amount
    for (const index of [2, 1, 0] as const) {
      const settled = getSettlingPart(open[index], rest)
      open[index] += settled
      rest -= settled
    }
    return rest
  }
  function endPeriod() {
    open[period === 0 ? 1 : 2] += settle(current)
    current = 0
  }

  for (const { date, amount, isSent } of changes) {
    if (getPeriodIndex(date) !== period) {
      endPeriod()
      period = getPeriodIndex(date)
    }
    const part = isSent ? getSettlingPart(current, amount) : amount
    current += part
    current += settle(amount - part)
  }
  endPeriod()
  return open[1]
}
