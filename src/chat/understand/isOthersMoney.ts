import {
  findNamed,
  findNamesakes,
  isAmount,
  isCapital,
  isOneOf,
  listOf,
  type Named,
  toWords,
} from './memberNames'

/** What somebody does who pays, gives or owes. */
const DEEDS = listOf(
  'pay pays paid repaid give gives gave send sends sent lend lends lent transferred return returned ' +
    'refunded buy buys bought get gets got cover covers covered treat treats treated ordered booked ' +
    'chipped put spent settled owe owes owed borrowed took trả đưa gửi chuyển ck bắn hoàn mua bao mời khao đãi ứng góp đóng thanh ' +
    'cho nợ thiếu mượn vay lấy đặt tặng',
)
const HAS = "'s"
/** Stand between the name and the deed: "An đã trả". */
const ALREADY = [
  HAS,
  ...listOf('is has have had just already also still đã vừa mới cũng còn đang có'),
]
/**
 * Who or what a deed is for. Without its marks it may be another word, and so may the name: "an tra sua"
 * is milk tea.
 */
const TOWARDS = listOf(
  'me us mình tôi tui tớ em anh chị cả tiền lại nợ cho hộ giúp giùm dùm trước rồi hết mượn vay',
)

/** What one does with money of somebody else's. */
const DEBTS = listOf('owe owed owing borrow borrowed nợ thiếu mượn vay nhận')
const FROM = listOf('from off by từ')
/** "Nợ tiền của An" */
const BETWEEN = listOf('money tiền khoản back to from của từ')

/** "An trả", "Binh and Chi have paid" */
function tellsOfDeed(words: readonly string[], members: readonly Named[]): boolean {
  const { named, length } = findNamesakes(words, members)
  if (!named.length) return false
  let at = length
  while (isOneOf(ALREADY, words[at])) at++
  const [deed = '', next] = words.slice(at)
  // "An chi 200k", but the other way round it may be a name.
  if (deed === 'chi' && isAmount(next)) return true
  // "Chi cho ăn uống 200k" is no member's deed.
  const isClear = deed !== 'cho' && DEEDS.includes(deed.toLowerCase())
  return isOneOf(DEEDS, deed) && (isClear || isAmount(next) || !next || isOneOf(TOWARDS, next))
}

/** "I owe An", "50k from An" */
function tellsOfDebt(words: readonly string[], members: readonly Named[]): boolean {
  const isDebt = isOneOf(DEBTS, words[0])
  if (!isDebt && !isOneOf(FROM, words[0])) return false
  let at = 1
  while (isDebt && (isAmount(words[at]) || isOneOf(BETWEEN, words[at]))) at++
  const { named, length } = findNamed(words.slice(at), members)
  const next = words[at + length]
  // "Taxi từ Bình Thạnh", "a ride from An's house"
  return named.length > 0 && next !== HAS && !isCapital(next)
}

/**
 * Whether a message of a group tells of what somebody else has paid or is owed: "An trả mình 50k", "Binh
 * paid 200k for the taxi", "I owe An 50k". That is no bill of the writer's, who speaks of "I".
 */
export function isOthersMoney(text: string, members: readonly Named[]): boolean {
  const words = toWords(text.replace(/['’]s\b/gi, ` ${HAS}`))
  return words.some((_, at) => {
    const rest = words.slice(at)
    return tellsOfDeed(rest, members) || tellsOfDebt(rest, members)
  })
}
