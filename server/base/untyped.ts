import { refuse } from './refusal.ts'

// What comes over the live channel, or stands where a request has its variables, can be anything.

/** Where the schema lets in no more; no form of the app takes as much. */
export const MOST_CHARACTERS = 1000

export const readText = (value: unknown): string =>
  typeof value === 'string' && value.length <= MOST_CHARACTERS ? value : refuse('Bad request')

/**
 * A value that should hold named fields; whatever else comes has none. To copy the bytes of a picture one by
 * one would keep everybody waiting for seconds.
 */
export const readFields = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null && !ArrayBuffer.isView(value) ? { ...value } : {}
