/** Small letters for a code, keeping its type: with it a translation key can be put together. */
export const lowerCase = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>

/** "splitFor" to "split-for". */
export const kebabCaseString = (text = '') => text.replace(/([a-z])([A-Z])/g, '$1-$2').toLowerCase()

/** Text for a search that does not mind accents; "đ" is a letter of its own, not a "d" with a mark. */
export const removeAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/g, 'd')
    .replace(/Đ/g, 'D')
