import { calculateChecksum } from './calculateChecksum'

/** Adds a checksum to a text, so that `removeChecksum` can detect damage. */
export const addChecksum = (text: string) => `${calculateChecksum(text)} ${text}`

/** Removes the checksum from a stored text. Returns undefined if the text is damaged. */
export function removeChecksum(stored: string): string | undefined {
  const end = stored.indexOf(' ')
  const text = stored.slice(end + 1)
  return text && calculateChecksum(text) === Number(stored.slice(0, end)) ? text : undefined
}
