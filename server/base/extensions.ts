import type { RequestExtensions } from '../../src/core/server/extensions.ts'
import { parseFields, parseText } from './untyped.ts'

export type { RequestExtensions as Extensions }

/** Limits each list in `replaces`. A jar does not have as many amounts while a user edits it. */
const MAX_AMOUNTS = 100

/** Limits `editTimes`. No edit has as many fields. */
const MAX_TIMES = 500

const readLists = (given: unknown) =>
  Object.fromEntries(
    Object.entries(parseFields(given)).map(([name, list]) => [
      name,
      Array.isArray(list) ? list.slice(0, MAX_AMOUNTS) : [],
    ]),
  )

/** Returns the times by field name, without invalid ones. */
const readTimes = (given: unknown) =>
  Object.fromEntries(
    Object.entries(parseFields(given))
      .slice(0, MAX_TIMES)
      .filter((entry): entry is [string, number] => Number.isFinite(entry[1])),
  )

/** Validates the extensions of a request. All of them are optional, because other clients do not send them. */
export function parseExtensions(given: unknown): RequestExtensions {
  const { timeZone, paymentId, editTimes, creationId, replaces } = parseFields(given)
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : parseText(paymentId),
    editTimes: editTimes == null ? undefined : readTimes(editTimes),
    creationId: creationId == null ? undefined : parseText(creationId),
    replaces: replaces == null ? undefined : readLists(replaces),
  } satisfies Record<keyof RequestExtensions, unknown>
}
