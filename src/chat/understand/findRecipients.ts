import {
  findLikelyMembersAtStart,
  isAmountToken,
  isCapitalized,
  matchesAnyWord,
  type NamedMember,
  splitWords,
  tokenizeMessage,
} from './memberNames'

/** Verbs for giving money to somebody. */
const VERBS = splitWords(
  'send sent pay paid repay repaid give gave transfer transferred wire wired lend lent return returned ' +
    'gửi chuyển ck trả đưa hoàn bắn',
)
/**
 * Words that can stand between the verb and the name, as in "trả lại 50k cho bạn An" (paid 50k back to my friend An).
 */
const BETWEEN = splitWords('back to money khoản lại nợ tiền cho')

/**
 * Returns the members to whom the user sent money, as in "sent Chi 20k". If several members share the name, returns
 * all of them. Returns none for a bill, such as "trả tiền ăn 60k" (paid 60k for food).
 */
export function findRecipients<Member extends NamedMember>(
  text: string,
  members: readonly Member[],
): Member[] {
  const words = tokenizeMessage(text)
  for (let start = 0; start < words.length; start++) {
    // A name before the verb is the payer: "Binh paid Chi 50k".
    if (findLikelyMembersAtStart(words.slice(start), members).named.length) return []
    if (!matchesAnyWord(VERBS, words[start])) continue
    let position = start + 1
    while (isAmountToken(words[position]) || matchesAnyWord(BETWEEN, words[position])) position++
    // In "tra tien an 60k", "an" means food ("ăn"), and not the member An.
    if (matchesAnyWord(['tiền'], words[position - 1]) && !isCapitalized(words[position])) continue
    const { named, length } = findLikelyMembersAtStart(words.slice(position), members)
    const others = /^(and|và|va)$/i.test(words[position + length] ?? '')
      ? findLikelyMembersAtStart(words.slice(position + length + 1), members).named
      : []
    if (named.length) return [...new Set([...named, ...others])]
  }
  return []
}
