import { checksum } from './checksum'

/** The text with what tells later whether it is still the same. */
export const toChecked = (text: string) => `${checksum(text)} ${text}`

/** Answers undefined for what is not as it was written. */
export function readChecked(stored: string): string | undefined {
  const end = stored.indexOf(' ')
  const text = stored.slice(end + 1)
  return text && checksum(text) === Number(stored.slice(0, end)) ? text : undefined
}
