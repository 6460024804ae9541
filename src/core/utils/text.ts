/** Converts a code to lower case and keeps its literal type, so that it can be part of a translation key. */
export const lowerCase = <Text extends string>(text: Text) => text.toLowerCase() as Lowercase<Text>

/** Converts camel case to kebab case: "splitFor" becomes "split-for". */
export const kebabCaseString = (text = '') => text.replace(/([a-z])([A-Z])/g, '$1-$2').toLowerCase()

/** Removes accents. "đ" is replaced separately, because Unicode does not treat it as a "d" with an accent. */
export const removeAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/g, 'd')
    .replace(/Đ/g, 'D')
