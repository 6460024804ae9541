import { refuse } from './refusal.ts'

// What comes over the live channel, or stands where a request has its variables, can be anything.

export const readText = (value: unknown): string =>
  typeof value === 'string' ? value : refuse('Bad request')

/** A value that should hold named fields; whatever else comes has none. */
export const readFields = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? { ...value } : {}
