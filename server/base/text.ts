import { removeAccents } from '../../src/core/utils/text.ts'

/** Returns a text without case and accents, which searches ignore. */
export const toSearchText = (text: string): string => removeAccents(text).toLowerCase()

/** Removes tags, line breaks and links from a name, so that it cannot add them to a sentence. */
export function sanitizeName(name: string): string {
  return name.replace(/[<>\r\n]/g, '').replace(/:+\/\/+/g, '')
}

/**
 * Returns the URL of the picture to store. After a failed upload the app sends the path of a file on the
 * device. Other devices cannot open it, so the current picture stays.
 */
export function pickPictureUrl(newUrl: string | null | undefined, currentUrl: string): string {
  if (newUrl === '') return ''
  return newUrl && /^https?:\/\/\S+$/i.test(newUrl) ? newUrl : currentUrl
}
