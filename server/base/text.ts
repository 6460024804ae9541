/** Text as searches compare it: without case and accents. */
export function fold(text: string): string {
  return text.normalize('NFD').replace(/\p{M}/gu, '').replace(/[đĐ]/g, 'd').toLowerCase()
}

/** A name that stands in a sentence must not bring marks or links of its own. */
export function plain(name: string): string {
  return name.replace(/[<>\r\n]/g, '').replace(/:+\/\/+/g, '')
}

/**
 * The picture that is to be kept. After a failed upload the app sends the path on the device, which
 * shows nothing to anybody else.
 */
export function readPicture(given: string | null | undefined, kept: string): string {
  if (given === '') return ''
  return given && /^https?:\/\/\S+$/i.test(given) ? given : kept
}
