import type { Extensions } from '../../src/core/server/extensions.ts'
import { readFields, readText } from './untyped.ts'

export type { Extensions }

/** Limits `replaces`: a jar does not have so many amounts while a user edits it. */
const MOST_AMOUNTS = 100

/** More than any edit has fields. */
const MOST_TIMES = 500

const readLists = (given: unknown) =>
  Object.fromEntries(
    Object.entries(readFields(given)).map(([name, list]) => [
      name,
      Array.isArray(list) ? list.slice(0, MOST_AMOUNTS) : [],
    ]),
  )

/** Leaves out what is no time. */
const readTimes = (given: unknown) =>
  Object.fromEntries(
    Object.entries(readFields(given))
      .slice(0, MOST_TIMES)
      .filter((entry): entry is [string, number] => Number.isFinite(entry[1])),
  )

/** Other apps say none of it. */
export function readExtensions(given: unknown): Extensions {
  const { timeZone, paymentId, editTimes, creationId, replaces } = readFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : readText(paymentId),
    editTimes: editTimes == null ? undefined : readTimes(editTimes),
    creationId: creationId == null ? undefined : readText(creationId),
    replaces: replaces == null ? undefined : readLists(replaces),
  } satisfies Record<keyof Extensions, unknown>
}
