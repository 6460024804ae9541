import { refuse } from './refusal.ts'

// Validates values of unknown type, such as messages of live connections and the variables of requests.

/** The default limit for texts in requests. The schema allows longer texts in a few fields. */
export const MAX_TEXT_LENGTH = 1000

export const parseText = (value: unknown): string =>
  typeof value === 'string' && value.length <= MAX_TEXT_LENGTH ? value : refuse('Bad request')

/**
 * Returns a copy of an object, or an empty object if the value is not an object. Ignores binary data, because
 * copying a picture byte by byte would block the server for seconds.
 */
export const parseFields = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !ArrayBuffer.isView(value) ? { ...value } : {}
