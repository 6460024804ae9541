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
/** Words that can separate the verb from the name: "trả lại 50k cho bạn An". */
const BETWEEN = splitWords('back to money khoản lại nợ tiền cho')

/**
 * Returns the members to whom the user sent money: "sent Chi 20k", "trả lại 50k cho An". Several members if the
 * name is ambiguous. Empty for bills: "trả tiền ăn 60k" (paid 60k for food).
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
    // "Tra tien an 60k" is a meal ("ăn"), not the member An.
    if (matchesAnyWord(['tiền'], words[position - 1]) && !isCapitalized(words[position])) continue
    const { named, length } = findLikelyMembersAtStart(words.slice(position), members)
    const others = /^(and|và|va)$/i.test(words[position + length] ?? '')
      ? findLikelyMembersAtStart(words.slice(position + length + 1), members).named
      : []
    if (named.length) return [...new Set([...named, ...others])]
  }
  return []
}
