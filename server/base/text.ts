import { removeAccents } from '../../src/core/utils/text.ts'

/** Converts a text to lower case and removes accents, so that a search for "ca phe" finds "Cà phê". */
export const toSearchText = (text: string): string => removeAccents(text).toLowerCase()

/** Removes characters that could add formatting, line breaks or links to a message that contains the name. */
export function sanitizeName(name: string): string {
  return name.replace(/[<>\r\n]/g, '').replace(/:+\/\/+/g, '')
}

/**
 * Returns the picture URL to store. Keeps the current URL if the new one is a local file path, which the app
 * sends after a failed upload. Other devices could not open it.
 */
export function pickPictureUrl(newUrl: string | null | undefined, currentUrl: string): string {
  if (newUrl === '') return ''
  return newUrl && /^https?:\/\/\S+$/i.test(newUrl) ? newUrl : currentUrl
}
