import { markAmounts } from '@/core/reading/analyzeAmount'
import { normalizeText } from '@/core/reading/normalizeText'

interface Named {
  userProfileName?: string | null
}

const listOf = (words: string) => words.split(' ')

/** What one does with money that another gets. */
const VERBS = listOf(
  'send sent pay paid repay repaid give gave transfer transferred wire wired lend lent return returned ' +
    'gửi chuyển ck trả đưa hoàn bắn',
)
/** Stand between the deed and the name: "trả lại 50k cho bạn An". */
const BETWEEN = listOf('back to money khoản lại nợ tiền cho')
const TITLES = listOf('anh chị em bạn cô chú bác')
/** What goes on about the money, where a name that is typed small may be another word: "tra an 30k". */
const BEHIND = listOf('back for lại nợ tiền vì and và')

/** People leave out the marks of Vietnamese, but put no others: "ăn" is not An. */
const isWord = (written: string, word: string) =>
  written === word.toLowerCase() || written === normalizeText(word)

const isOneOf = (words: readonly string[], written = '') =>
  words.some((word) => isWord(written.toLowerCase(), word))

const isAmount = (written = '') => written.startsWith('$')

const isCapital = (written = '') => /^\p{Lu}/u.test(written)

/** How many words of a name stand there: all, or one of the first and the last. */
function countWords(written: readonly string[], { userProfileName }: Named): number {
  const name = (userProfileName ?? '').trim().split(/\s+/)
  const begins = (words: readonly string[]) =>
    words.every((word, at) => word && isWord((written[at] ?? '').toLowerCase(), word))
  if (begins(name)) return name.length
  return begins(name.slice(0, 1)) || begins(name.slice(-1)) ? 1 : 0
}

/** Whoever is named there, by the longest name that fits: several when one word does not tell. */
function findNamed<Member extends Named>(written: readonly string[], members: readonly Member[]) {
  const counts = members.map((member) => countWords(written, member))
  const length = Math.max(0, ...counts)
  const named = members.filter((_, index) => length > 0 && counts[index] === length)
  const next = written[length]
  const isName =
    isCapital(written[0]) || next === undefined || isAmount(next) || isOneOf(BEHIND, next)
  return isName ? { named, length } : { named: [], length: 0 }
}

/**
 * The members of a group who, by a message, may have got money from the writer: "sent Chi 20k", "trả lại
 * 50k cho An". Nobody does by "trả tiền ăn 60k".
 */
export function findRecipients<Member extends Named>(
  text: string,
  members: readonly Member[],
): Member[] {
  const words = markAmounts(text).match(/\$[\d.]+|[\p{L}\p{M}'’]+/gu) ?? []
  for (let at = 0; at < words.length; at++) {
    // "Binh paid Chi 50k" tells of somebody else.
    if (findNamed(words.slice(at), members).named.length) return []
    if (!isOneOf(VERBS, words[at])) continue
    let place = at + 1
    while (isAmount(words[place]) || isOneOf(BETWEEN, words[place])) place++
    // "Tra tien an 60k" pays for a meal.
    if (isOneOf(['tiền'], words[place - 1]) && !isCapital(words[place])) continue
    const isTitle =
      isOneOf(TITLES, words[place]) && findNamed(words.slice(place + 1), members).named.length > 0
    const { named, length } = findNamed(words.slice(isTitle ? place + 1 : place), members)
    const others = /^(and|và|va)$/i.test(words[place + length] ?? '')
      ? findNamed(words.slice(place + length + 1), members).named
      : []
    if (named.length) return [...new Set([...named, ...others])]
  }
  return []
}
