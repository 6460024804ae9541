import { type Hundredths, sumHundredths } from '../base/money.ts'

/** An amount that one of two members paid for the other, or sent to them. The sign tells who owes it. */
export interface BalanceChange {
  date: number
  amount: Hundredths
  isSent: boolean
}

export interface Period {
  from: number
  to: number
}

/** Returns the part of an amount that settles a debt in the other direction. */
const getSettlingPart = (debt: Hundredths, amount: Hundredths): Hundredths =>
  debt * amount < 0 ? Math.sign(amount) * Math.min(Math.abs(debt), Math.abs(amount)) : 0

/**
 * Returns what two members still owe each other from a period. `balance` is their balance of all time, and
 * `changes` is everything since the period began, ordered by date.
 *
 * Bills of the same period are offset against each other, in any order. Money that is sent settles the debts
 * that are open at that time, the latest first, and only the rest of it is owed back. The time after the period
 * is divided into periods of the same length, so that each debt is open in exactly one period.
 */
export function calculateOpenAmount(
  changes: readonly BalanceChange[],
  balance: Hundredths,
  { from, to }: Period,
): Hundredths {
  const getPeriodIndex = (date: number) =>
    date <= to ? 0 : 1 + Math.floor((date - to - 1) / (to - from + 1))
  /**
   * The open amounts from before the period, from the period, and from later periods. They all have the same
   * sign.
   */
  const open: [Hundredths, Hundredths, Hundredths] = [
    balance - sumHundredths(changes.map(({ amount }) => amount)),
    0,
    0,
  ]
  let period = 0
  let current: Hundredths = 0

  /** Settles open debts with an amount, the latest first, and returns the rest of it. */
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
