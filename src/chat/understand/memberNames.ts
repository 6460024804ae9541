import { markAmounts } from '@/core/reading/analyzeAmount'
import { normalizeText } from '@/core/reading/normalizeText'

export interface Named {
  userProfileName?: string | null
}

export const listOf = (words: string) => words.split(' ')

const TITLES = listOf('anh chị em bạn cô chú bác')
/** What goes on about the money, where a name that is typed small may be another word: "tra an 30k". */
const BEHIND = listOf('back for lại nợ tiền vì and và')

/** The words of a text, with every amount as "$" and digits. */
export const toWords = (text: string): string[] =>
  markAmounts(text).match(/\$[\d.]+|[\p{L}\p{M}'’]+/gu) ?? []

/** People leave out the marks of Vietnamese, but put no others: "ăn" is not An. */
const isWord = (written: string, word: string) =>
  written === word.toLowerCase() || written === normalizeText(word)

export const isOneOf = (words: readonly string[], written = '') =>
  words.some((word) => isWord(written.toLowerCase(), word))

export const isAmount = (written = '') => written.startsWith('$')

export const isCapital = (written = '') => /^\p{Lu}/u.test(written)

/** These begin many a sentence: "Ăn trưa 50k", "Dùng thẻ trả 50k" */
const BEGINNINGS = listOf('Ăn Dùng Đừng Chỉ Chị')

/** "Dũng" is Dung, who left out the marks when signing up. A small word with other marks is another word. */
const isNameWord = (written: string, word: string) =>
  isWord(written.toLowerCase(), word) ||
  (isCapital(written) &&
    !BEGINNINGS.includes(written) &&
    isWord(normalizeText(written), normalizeText(word)))

/** How many words of a name stand there: all, the last two, or one of the first and the last. */
function countWords(written: readonly string[], { userProfileName }: Named): number {
  const name = (userProfileName ?? '').trim().split(/\s+/)
  const begins = (words: readonly string[]) =>
    words.every((word, at) => word && isNameWord(written[at] ?? '', word))
  const said = [name, name.slice(-2), name.slice(-1), name.slice(0, 1)].find(begins)
  return said?.length ?? 0
}

/** Whoever is named there, by the longest name that fits: several when one word does not tell. */
export function findNamesakes<Member extends Named>(
  words: readonly string[],
  members: readonly Member[],
): { named: Member[]; length: number } {
  if (isOneOf(TITLES, words[0])) {
    const { named, length } = findNamesakes(words.slice(1), members)
    if (named.length) return { named, length: 1 + length }
  }
  const counts = members.map((member) => countWords(words, member))
  const length = Math.max(0, ...counts)
  return { named: members.filter((_, index) => length > 0 && counts[index] === length), length }
}

/** The same where a name that is typed small may be another word. */
export function findNamed<Member extends Named>(
  words: readonly string[],
  members: readonly Member[],
) {
  const { named, length } = findNamesakes(words, members)
  const next = words[length]
  const isName =
    isCapital(words[length - 1]) || next === undefined || isAmount(next) || isOneOf(BEHIND, next)
  return isName ? { named, length } : { named: [], length: 0 }
}

/** Whether a member is named anywhere in the text. */
export const namesMember = (text: string, members: readonly Named[]): boolean => {
  const words = toWords(text)
  return words.some((_, at) => findNamed(words.slice(at), members).named.length > 0)
}
