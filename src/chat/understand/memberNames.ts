import { replaceAmountsByDigits } from '@/core/analysis/analyzeAmount'
import { normalizeText } from '@/core/analysis/normalizeText'

export interface NamedMember {
  userProfileName?: string | null
}

export const splitWords = (words: string) => words.split(' ')

const TITLES = splitWords('anh chị em bạn cô chú bác')
/**
 * Words that can follow a name in lower case. Before any other word, "an" is an article and not the name An, as in
 * "paid an electrician".
 */
const AFTER_NAME = splitWords('back for lại nợ tiền vì and và')

/** Splits a text into words and amounts. An amount becomes "$" and digits, such as "$50000". */
export const tokenizeMessage = (text: string): string[] =>
  replaceAmountsByDigits(text).match(/\$[\d.]+|[\p{L}\p{M}'’]+/gu) ?? []

/** Whether the user wrote the given word, with the same accents or without any. "Ăn" is not "An". */
const isWord = (written: string, word: string) =>
  written === word.toLowerCase() || written === normalizeText(word)

export const matchesAnyWord = (words: readonly string[], writtenWord = '') =>
  words.some((word) => isWord(writtenWord.toLowerCase(), word))

export const isAmountToken = (written = '') => written.startsWith('$')

export const isCapitalized = (written = '') => /^\p{Lu}/u.test(written)

/**
 * Words that often start a sentence. Their capital letter does not make them a name, as in "Ăn trưa 50k" (lunch 50k).
 */
const SENTENCE_STARTS = splitWords('Ăn Dùng Đừng Chỉ Chị')

/**
 * Whether a word that the user wrote is part of a name. If it starts with a capital letter, its accents may differ:
 * "Dũng" can be a member who signed up as "Dung".
 */
const isNameWord = (written: string, word: string) =>
  isWord(written.toLowerCase(), word) ||
  (isCapitalized(written) &&
    !SENTENCE_STARTS.includes(written) &&
    isWord(normalizeText(written), normalizeText(word)))

/**
 * Returns how many words at the start of a text belong to a member's name. Users write the full name, its last two
 * words, its last word or its first word. Returns 0 if the text does not start with the name.
 */
function countNameWords(written: readonly string[], { userProfileName }: NamedMember): number {
  const name = (userProfileName ?? '').trim().split(/\s+/)
  const isPrefix = (words: readonly string[]) =>
    words.every((word, at) => word && isNameWord(written[at] ?? '', word))
  const matched = [name, name.slice(-2), name.slice(-1), name.slice(0, 1)].find(isPrefix)
  return matched?.length ?? 0
}

/**
 * Finds the members whose name is at the start of a text, and the number of words in the name. The longest match
 * wins. If several members share the name, returns all of them.
 */
export function findMembersAtStart<Member extends NamedMember>(
  words: readonly string[],
  members: readonly Member[],
): { named: Member[]; length: number } {
  if (matchesAnyWord(TITLES, words[0])) {
    const { named, length } = findMembersAtStart(words.slice(1), members)
    if (named.length) return { named, length: 1 + length }
  }
  const counts = members.map((member) => countNameWords(words, member))
  const length = Math.max(0, ...counts)
  return { named: members.filter((_, index) => length > 0 && counts[index] === length), length }
}

/** Like `findMembersAtStart`, but ignores names in lower case that are probably ordinary words, such as "an". */
export function findLikelyMembersAtStart<Member extends NamedMember>(
  words: readonly string[],
  members: readonly Member[],
) {
  const { named, length } = findMembersAtStart(words, members)
  const next = words[length]
  const isName =
    isCapitalized(words[length - 1]) ||
    next === undefined ||
    isAmountToken(next) ||
    matchesAnyWord(AFTER_NAME, next)
  return isName ? { named, length } : { named: [], length: 0 }
}

export const hasMemberName = (text: string, members: readonly NamedMember[]): boolean => {
  const words = tokenizeMessage(text)
  return words.some((_, at) => findLikelyMembersAtStart(words.slice(at), members).named.length > 0)
}
