/*
 * Reduces unknown input to the known extension fields and limits the size of two of them. Fields
 * that are null or missing become undefined.
 */
import type { RequestExtensions } from '../../src/core/server/extensions.ts'
import { parseFields, parseText } from './parseUnknown.ts'

export type { RequestExtensions as Extensions }

const MAX_REPLACED_AMOUNTS = 100

const MAX_EDIT_TIMES = 500

/**
 * A value that is not a list becomes an empty one, so its name is kept.
 */
const parseReplacedAmounts = (input: unknown) =>
  Object.fromEntries(
    Object.entries(parseFields(input)).map(([name, list]) => [
      name,
      Array.isArray(list) ? list.slice(0, MAX_REPLACED_AMOUNTS) : [],
    ]),
  )

/**
 * The limit applies before the filter, so invalid entries count towards the 500. Numbers written
 * as strings are dropped, not converted.
 */
const parseEditTimes = (input: unknown) =>
  Object.fromEntries(
    Object.entries(parseFields(input))
      .slice(0, MAX_EDIT_TIMES)
      .filter((entry): entry is [string, number] => Number.isFinite(entry[1])),
  )

/**
 * Validates the `extensions` of a GraphQL request. All fields are optional, because other clients do not send them.
 */
export function parseExtensions(input: unknown): RequestExtensions {
  const { timeZone, paymentId, editTimes, creationId, replaces } = parseFields(input)
  // `satisfies` makes the type check fail if a key of `RequestExtensions` is left out here.
  return {
    timeZone: typeof timeZone === 'string' ? timeZone : undefined,
    paymentId: paymentId == null ? undefined : parseText(paymentId),
    editTimes: editTimes == null ? undefined : parseEditTimes(editTimes),
    creationId: creationId == null ? undefined : parseText(creationId),
    replaces: replaces == null ? undefined : parseReplacedAmounts(replaces),
  } satisfies Record<keyof RequestExtensions, unknown>
}
