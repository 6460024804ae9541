import { setTimeout as wait } from 'node:timers/promises'
import { refuse } from '../base/refusal.ts'

interface Attempts {
  count: number
  /** The earliest time at which the next password may be checked. */
  nextAt: number
}

const ATTEMPTS_WITHOUT_DELAY = 5
const MAX_DELAY = 10_000
/** Refuses attempts that would have to wait longer, because the app gives up after 30 seconds. */
const MAX_WAITING_TIME = 20_000
const RESET_AFTER = 15 * 60_000

/** The recent login attempts for each account. The account with the latest attempt comes last. */
const attempts = new Map<string, Attempts>()

/**
 * Returns how many milliseconds to wait before checking a password, or undefined if there were too many
 * attempts. Counts as an attempt.
 */
export function reservePasswordAttempt(addressKey: string, now: number): number | undefined {
  for (const [other, { nextAt }] of attempts) {
    if (nextAt + RESET_AFTER > now) break
    attempts.delete(other)
  }
  const { count, nextAt } = attempts.get(addressKey) ?? { count: 0, nextAt: now }
  const start = Math.max(now, nextAt)
  if (start - now > MAX_WAITING_TIME) return undefined
  const delay =
    count < ATTEMPTS_WITHOUT_DELAY
      ? 0
      : Math.min(1000 * 2 ** (count - ATTEMPTS_WITHOUT_DELAY), MAX_DELAY)
  attempts.delete(addressKey)
  attempts.set(addressKey, { count: count + 1, nextAt: start + delay })
  return start - now
}

/**
 * Checks a password. After several wrong passwords, each check is delayed longer, to prevent guessing. A
 * correct password resets the delay.
 */
export async function checkPasswordWithDelay(
  addressKey: string,
  checkPassword: () => Promise<boolean>,
): Promise<boolean> {
  const delay = reservePasswordAttempt(addressKey, Date.now()) ?? refuse('Not allowed')
  if (delay > 0) await wait(delay)
  const isCorrect = await checkPassword()
  if (isCorrect) attempts.delete(addressKey)
  return isCorrect
}
