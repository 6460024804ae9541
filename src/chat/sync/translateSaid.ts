export type Translate = (text: string, values?: { user: string }) => string

/** What a message says, in the present language: the text of a key, or somebody's own words. */
export function translateSaid(text: string, translate: Translate, user = ''): string {
  const translated = text ? translate(text, { user }) : ''
  // Somebody has said the name of a group of texts, such as "report".
  return translated.includes('returned an object instead of string') ? text : translated
}
