import type { Extensions } from '../../src/core/server/extensions.ts'
import { readFields, readText } from './untyped.ts'

export type { Extensions }

/** More than anybody tries in vain. */
const MOST_TRIES = 100

/** More than any edit has fields. */
const MOST_TIMES = 500

const readList = (given: unknown): unknown[] =>
  Array.isArray(given) ? given.slice(-MOST_TRIES) : []

const readLists = (given: unknown) =>
  Object.fromEntries(
    Object.entries(readFields(given)).map(([name, list]) => [name, readList(list)]),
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
  const { timeZone, paymentId, editTimes, creationId, changeId, overtakes, replaces } =
    readFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : readText(paymentId),
    editTimes: editTimes == null ? undefined : readTimes(editTimes),
    creationId: creationId == null ? undefined : readText(creationId),
    changeId: changeId == null ? undefined : readText(changeId),
    overtakes: readList(overtakes).map(readText),
    replaces: replaces == null ? undefined : readLists(replaces),
  } satisfies Record<keyof Extensions, unknown>
}
