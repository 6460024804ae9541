/**
 * Reports that a record was added, changed or removed. After a change, `fields` contains only the changed
 * fields, each with its complete new value.
 */
export interface DocumentMessage {
  msg: 'added' | 'changed' | 'removed'
  collection: string
  id: string
  fields?: Record<string, unknown>
  cleared?: string[]
}

export interface ResultMessage {
  msg: 'result'
  id: string
  result?: unknown
  error?: { error?: string | number; reason?: string; message?: string }
}

export type ServerMessage =
  | { msg: 'connected' }
  | { msg: 'ping'; id?: string }
  | { msg: 'ready'; subs: string[] }
  | { msg: 'nosub'; id: string }
  | ResultMessage
  | DocumentMessage

const isDate = (value: unknown): value is { $date: number } =>
  typeof value === 'object' && value !== null && '$date' in value

/** Parses a message from the server. The protocol represents dates as `{"$date": milliseconds}`. */
export const parseMessage = (text: string): ServerMessage =>
  JSON.parse(text, (_, value: unknown) => (isDate(value) ? new Date(value.$date) : value))
