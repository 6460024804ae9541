import { findNamed, isAmount, isCapital, isOneOf, listOf, type Named, toWords } from './memberNames'

/** What one does with money that another gets. */
const VERBS = listOf(
  'send sent pay paid repay repaid give gave transfer transferred wire wired lend lent return returned ' +
    'gửi chuyển ck trả đưa hoàn bắn',
)
/** Stand between the deed and the name: "trả lại 50k cho bạn An". */
const BETWEEN = listOf('back to money khoản lại nợ tiền cho')

/**
 * The members of a group who, by a message, may have got money from the writer: "sent Chi 20k", "trả lại
 * 50k cho An". Nobody does by "trả tiền ăn 60k".
 */
export function findRecipients<Member extends Named>(
  text: string,
  members: readonly Member[],
): Member[] {
  const words = toWords(text)
  for (let at = 0; at < words.length; at++) {
    // "Binh paid Chi 50k" tells of somebody else.
    if (findNamed(words.slice(at), members).named.length) return []
    if (!isOneOf(VERBS, words[at])) continue
    let place = at + 1
    while (isAmount(words[place]) || isOneOf(BETWEEN, words[place])) place++
    // "Tra tien an 60k" pays for a meal.
    if (isOneOf(['tiền'], words[place - 1]) && !isCapital(words[place])) continue
    const { named, length } = findNamed(words.slice(place), members)
    const others = /^(and|và|va)$/i.test(words[place + length] ?? '')
      ? findNamed(words.slice(place + length + 1), members).named
      : []
    if (named.length) return [...new Set([...named, ...others])]
  }
  return []
}
