/*
 * Tests `calculateOpenAmount` with 500 rounds of generated payments, and checks rules that must
 * hold in each round instead of fixed results.
 */
import { type BalanceChange, calculateOpenAmount } from './calculateOpenAmount.ts'

test('returns amounts that add up to the balance, and are the same for both members', () => {
  // A fixed seed gives the same payments in every run, so a failure can be repeated.
  let seed = 1
  const randomBelow = (limit: number) => {
    seed = (seed * 48271) % 2147483647
    return seed % limit
  }
  for (let round = 0; round < 500; round++) {
    // Move 3, for example, gets a date from 15 to 19. This keeps the dates in order, as the
    // function requires.
    const moves: BalanceChange[] = Array.from({ length: 12 }, (_, place) => ({
      date: place * 5 + randomBelow(5),
      amount: randomBelow(41) - 20,
      isSent: randomBelow(2) === 0,
    }))
    const mirrored = moves.map((move) => ({ ...move, amount: -move.amount }))
    const balance = moves.reduce((total, { amount }) => total + amount, 0)
    const open = [0, 20, 40].map((from) => {
      const period = { from, to: from + 19 }
      const since = (all: BalanceChange[]) => all.filter(({ date }) => date >= from)
      const amount = calculateOpenAmount(since(moves), balance, period)
      expect(calculateOpenAmount(since(mirrored), -balance, period) + amount).toBe(0)
      return amount
    })
    expect(open.reduce((total, amount) => total + amount)).toBe(balance)
    expect(open.every((amount) => amount * balance >= 0)).toBe(true)
  }
})
