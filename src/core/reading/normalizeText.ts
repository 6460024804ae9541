const PLAIN_LETTERS = new Map(
  Object.entries({
    a: 'àáạảãâầấậẩẫăằắặẳẵ',
    e: 'èéẹẻẽêềếệểễ',
    i: 'ìíịỉĩ',
    o: 'òóọỏõôồốộổỗơờớợởỡ',
    u: 'ùúụủũưừứựửữ',
    y: 'ỳýỵỷỹ',
    d: 'đ',
  }).flatMap(([plain, letters]) => Array.from(letters, (letter) => [letter, plain] as const)),
)

/**
 * A text as the rules compare it: in lower case and without the marks of Vietnamese, which many people
 * leave out. Different words can look alike then, such as "sửa" (edit) and "sủa" (bark).
 */
export const normalizeText = (text: string): string =>
  text
    .toLowerCase()
    .trim()
    .normalize('NFC')
    .replace(/[à-ỹ]/g, (letter) => PLAIN_LETTERS.get(letter) ?? letter)
