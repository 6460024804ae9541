import { setTimeout as wait } from 'node:timers/promises'
import { refuse } from '../base/refusal.ts'

interface Guesses {
  count: number
  /** When the next one may be looked at. */
  nextAt: number
}

/** Nobody mistypes a password more often without a pause. */
const FREE = 5
const LONGEST_PAUSE = 10_000
/** Who asks again and again at once is not even put in the queue: the app waits for half a minute. */
const LONGEST_QUEUE = 20_000
const FORGOTTEN_AFTER = 15 * 60_000

/** By account, the latest last. */
const guesses = new Map<string, Guesses>()

/** How long the next guess at an account's password has to wait; nothing when too many do. */
export function queueGuess(account: string, now: number): number | undefined {
  for (const [other, { nextAt }] of guesses) {
    if (nextAt + FORGOTTEN_AFTER > now) break
    guesses.delete(other)
  }
  const { count, nextAt } = guesses.get(account) ?? { count: 0, nextAt: now }
  const start = Math.max(now, nextAt)
  if (start - now > LONGEST_QUEUE) return undefined
  const pause = count < FREE ? 0 : Math.min(1000 * 2 ** (count - FREE), LONGEST_PAUSE)
  guesses.delete(account)
  guesses.set(account, { count: count + 1, nextAt: start + pause })
  return start - now
}

/** Looks whether a guess is right. Each wrong one lets the next ones wait longer, until one is right. */
export async function inTime(account: string, look: () => Promise<boolean>): Promise<boolean> {
  const pause = queueGuess(account, Date.now()) ?? refuse('Not allowed')
  if (pause > 0) await wait(pause)
  const isRight = await look()
  if (isRight) guesses.delete(account)
  return isRight
}
