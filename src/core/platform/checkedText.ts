import { checksum } from './checksum'

/** Adds a checksum to a text, so that `readChecked` can detect damage. */
export const toChecked = (text: string) => `${checksum(text)} ${text}`

/** Removes the checksum from a stored text. Returns undefined if the text is damaged. */
export function readChecked(stored: string): string | undefined {
  const end = stored.indexOf(' ')
  const text = stored.slice(end + 1)
  return text && checksum(text) === Number(stored.slice(0, end)) ? text : undefined
}
