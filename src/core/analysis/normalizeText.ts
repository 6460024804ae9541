const LETTERS_WITHOUT_ACCENTS = new Map(
  Object.entries({
    a: 'àáạảãâầấậẩẫăằắặẳẵ',
    e: 'èéẹẻẽêềếệểễ',
    i: 'ìíịỉĩ',
    o: 'òóọỏõôồốộổỗơờớợởỡ',
    u: 'ùúụủũưừứựửữ',
    y: 'ỳýỵỷỹ',
    d: 'đ',
  }).flatMap(([base, letters]) => Array.from(letters, (letter) => [letter, base] as const)),
)

/**
 * Converts a text to lower case and removes Vietnamese accents, because many users omit them. The rules compare texts
 * in this form. Different words can become equal, such as "sửa" (edit) and "sủa" (bark).
 */
export const normalizeText = (text: string): string =>
  text
    .toLowerCase()
    .trim()
    .normalize('NFC')
    .replace(/[à-ỹ]/g, (letter) => LETTERS_WITHOUT_ACCENTS.get(letter) ?? letter)
