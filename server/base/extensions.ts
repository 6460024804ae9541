import type { Extensions } from '../../src/core/server/extensions.ts'
import { readFields, readText } from './untyped.ts'

export type { Extensions }

/** More than anybody tries in vain. */
const MOST_TRIES = 100

const readList = (given: unknown): unknown[] =>
  Array.isArray(given) ? given.slice(-MOST_TRIES) : []

const readLists = (given: unknown) =>
  Object.fromEntries(
    Object.entries(readFields(given)).map(([name, list]) => [name, readList(list)]),
  )

/** Other apps say none of it. */
export function readExtensions(given: unknown): Extensions {
  const { timeZone, paymentId, changeId, overtakes, replaces } = readFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : readText(paymentId),
    changeId: changeId == null ? undefined : readText(changeId),
    overtakes: readList(overtakes).map(readText),
    replaces: replaces == null ? undefined : readLists(replaces),
  } satisfies Record<keyof Extensions, unknown>
}
