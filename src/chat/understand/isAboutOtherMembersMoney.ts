import {
  findLikelyMembersAtStart,
  findMembersAtStart,
  isAmountToken,
  isCapitalized,
  matchesAnyWord,
  type NamedMember,
  splitWords,
  tokenizeMessage,
} from './memberNames'

/** Verbs for paying, giving and owing. */
const VERBS = splitWords(
  'pay pays paid repaid give gives gave send sends sent lend lends lent transferred return returned ' +
    'refunded buy buys bought get gets got cover covers covered treat treats treated ordered booked ' +
    'chipped put spent settled owe owes owed borrowed took trả đưa gửi chuyển ck bắn hoàn mua bao mời khao đãi ứng góp đóng thanh ' +
    'cho nợ thiếu mượn vay lấy đặt tặng',
)
const HAS = "'s"
/** Words that can stand between the name and the verb, as in "An đã trả" (An has paid). */
const AUXILIARIES = [
  HAS,
  ...splitWords('is has have had just already also still đã vừa mới cũng còn đang có'),
]
/**
 * Words that can follow the verb. After any other word, the text may have another meaning without accents: "an tra
 * sua" means drinking milk tea ("ăn trà sữa"), and not that the member An pays.
 */
const OBJECTS = splitWords(
  'me us mình tôi tui tớ em anh chị cả tiền lại nợ cho hộ giúp giùm dùm trước rồi hết mượn vay',
)

/** Verbs for owing, borrowing and receiving money. */
const DEBT_VERBS = splitWords('owe owed owing borrow borrowed nợ thiếu mượn vay nhận')
const FROM = splitWords('from off by từ')
/** Words that can stand between the verb and the name, as in "nợ tiền của An" (owe An money). */
const BETWEEN = splitWords('money tiền khoản back to from của từ')

/** Whether a text starts with a member who pays, as in "An trả" (An pays) and "Binh and Chi have paid". */
function startsWithPayment(words: readonly string[], members: readonly NamedMember[]): boolean {
  const { named, length } = findMembersAtStart(words, members)
  if (!named.length) return false
  let position = length
  while (matchesAnyWord(AUXILIARIES, words[position])) position++
  const [verb = '', next] = words.slice(position)
  // "Chi" is a verb ("spend") or a name. Before an amount, it is the verb.
  if (verb === 'chi' && isAmountToken(next)) return true
  // "Cho" means "give" or "for". "Chi cho ăn uống 200k" is spending on food, and not a gift from the member Chi.
  const isClear = verb !== 'cho' && VERBS.includes(verb.toLowerCase())
  return (
    matchesAnyWord(VERBS, verb) &&
    (isClear || isAmountToken(next) || !next || matchesAnyWord(OBJECTS, next))
  )
}

/** Whether a text starts with a debt to a member or with money from a member, as in "owe An" and "from An". */
function startsWithDebt(words: readonly string[], members: readonly NamedMember[]): boolean {
  const isDebt = matchesAnyWord(DEBT_VERBS, words[0])
  if (!isDebt && !matchesAnyWord(FROM, words[0])) return false
  let position = 1
  while (isDebt && (isAmountToken(words[position]) || matchesAnyWord(BETWEEN, words[position])))
    position++
  const { named, length } = findLikelyMembersAtStart(words.slice(position), members)
  const next = words[position + length]
  // Excludes places, as in "taxi từ Bình Thạnh" (taxi from Bình Thạnh) and "a ride from An's house".
  return named.length > 0 && next !== HAS && !isCapitalized(next)
}

/**
 * Whether a message is about money that another member paid or is owed, such as "Binh paid 200k for the taxi" and "I
 * owe An 50k". Such a message must not be recorded as a bill that the user paid.
 */
export function isAboutOtherMembersMoney(text: string, members: readonly NamedMember[]): boolean {
  const words = tokenizeMessage(text.replace(/['’]s\b/gi, ` ${HAS}`))
  return words.some((_, position) => {
    const rest = words.slice(position)
    return startsWithPayment(rest, members) || startsWithDebt(rest, members)
  })
}
