import { setTimeout as wait } from 'node:timers/promises'
import { refuse } from '../base/refusal.ts'

interface Attempts {
  count: number
  /** The earliest time at which the next attempt may be checked. */
  nextAt: number
}

/** The number of attempts that do not delay the next one. */
const FREE_ATTEMPTS = 5
const MAX_DELAY = 10_000
/** Attempts that would have to wait longer are refused, because the app stops waiting after 30 seconds. */
const MAX_WAITING_TIME = 20_000
const RESET_AFTER = 15 * 60_000

/** The recent attempts by account, sorted by the time of the latest one. */
const attempts = new Map<string, Attempts>()

/** Returns how long the next attempt at a password must wait, or undefined if it would have to wait too long. */
export function reservePasswordAttempt(account: string, now: number): number | undefined {
  for (const [other, { nextAt }] of attempts) {
    if (nextAt + RESET_AFTER > now) break
    attempts.delete(other)
  }
  const { count, nextAt } = attempts.get(account) ?? { count: 0, nextAt: now }
  const start = Math.max(now, nextAt)
  if (start - now > MAX_WAITING_TIME) return undefined
  const delay = count < FREE_ATTEMPTS ? 0 : Math.min(1000 * 2 ** (count - FREE_ATTEMPTS), MAX_DELAY)
  attempts.delete(account)
  attempts.set(account, { count: count + 1, nextAt: start + delay })
  return start - now
}

/** Checks a password. Each wrong attempt increases the delay before the next check, and a correct one resets it. */
export async function checkPasswordWithDelay(
  account: string,
  checkPassword: () => Promise<boolean>,
): Promise<boolean> {
  const delay = reservePasswordAttempt(account, Date.now()) ?? refuse('Not allowed')
  if (delay > 0) await wait(delay)
  const isCorrect = await checkPassword()
  if (isCorrect) attempts.delete(account)
  return isCorrect
}
