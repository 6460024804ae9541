import { type Hundredths, sum } from '../base/money.ts'

/** What one of two people paid for the other, or sent to them: above zero the other one owes it. */
export interface Move {
  date: number
  amount: Hundredths
  isSent: boolean
}

export interface Period {
  from: number
  to: number
}

/** The part of an amount that a debt in the other direction takes. */
const takenBy = (debt: Hundredths, amount: Hundredths): Hundredths =>
  debt * amount < 0 ? Math.sign(amount) * Math.min(Math.abs(debt), Math.abs(amount)) : 0

/**
 * What two people owe each other from a period and have not settled since, out of the balance of all time and
 * what moved since the period began, in the order of the dates.
 *
 * Bills of one period are set off against each other, whichever came first. Money that is sent settles what is
 * open by then, the latest first, and only what is left of it is owed back. What came later is taken in periods of
 * the same length: so whoever looks at one after the other finds each debt once.
 */
export function openFromPeriod(
  moves: readonly Move[],
  balance: Hundredths,
  { from, to }: Period,
): Hundredths {
  const periodOf = (date: number) =>
    date <= to ? 0 : 1 + Math.floor((date - to - 1) / (to - from + 1))
  /** What is open from before the period, from the period, and from those after it; all in one direction. */
  const open: [Hundredths, Hundredths, Hundredths] = [
    balance - sum(moves.map(({ amount }) => amount)),
    0,
    0,
  ]
  let period = 0
  let current: Hundredths = 0

  /** Settles with an amount what is open, and gives what is left of it. */
  function settle(amount: Hundredths): Hundredths {
    let left = amount
    for (const age of [2, 1, 0] as const) {
      const taken = takenBy(open[age], left)
      open[age] += taken
      left -= taken
    }
    return left
  }
  function endPeriod() {
    open[period === 0 ? 1 : 2] += settle(current)
    current = 0
  }

  for (const { date, amount, isSent } of moves) {
    if (periodOf(date) !== period) {
      endPeriod()
      period = periodOf(date)
    }
    const taken = isSent ? takenBy(current, amount) : amount
    current += taken
    current += settle(amount - taken)
  }
  endPeriod()
  return open[1]
}
