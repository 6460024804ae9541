import { refuse } from './refusal.ts'

// Validates values of unknown type, such as messages of live connections and the variables of requests.

/** The maximum length of a text, unless the schema allows more. No form of the app accepts longer texts. */
export const MAX_TEXT_LENGTH = 1000

export const parseText = (value: unknown): string =>
  typeof value === 'string' && value.length <= MAX_TEXT_LENGTH ? value : refuse('Bad request')

/**
 * Returns the fields of an object, or an empty object for any other value. Binary data counts as another value,
 * because copying a picture byte by byte would block the server for seconds.
 */
export const parseFields = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !ArrayBuffer.isView(value) ? { ...value } : {}
