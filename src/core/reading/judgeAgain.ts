import { BETWEEN_PAYMENTS } from './betweenPayments.ts'
import { type Description, describe } from './describeMessage.ts'
import { worthOf } from './findNumbers.ts'
import { type JudgedNumber, judge } from './judgeMessage.ts'
import { KINDS } from './netShape.ts'
import { NUMBERED } from './numberWords.ts'
import { endsClause } from './scaledAmounts.ts'
import { weightsFor } from './weightsFor.ts'
import { isPrice, priceOf } from './workOutPrices.ts'

/** So likely must something be a payment by itself to be one that the whole message hides. */
const CERTAIN = 0.96

/** What is handed over for a price is none: "phở 50k đưa 100k", "lunch 12 paid with a 20". */
const HANDED = /(?<!\p{L})(đưa|trả|tra|thối|thoi|paid|gave|with)(?!\p{L})/iu
/** Without its marks a melon is written like what is handed over, which is more than the price. */
const MELON = /(?<!\p{L})dua(?!\p{L})/iu

/** "45k" and "15" are both thousands. */
const isLess = (one: number, other: number) =>
  (one < 1000 && other >= 1000 ? 1000 * one : one) < other

/** Whoever needs more words tells more about the first payment: "..., họ trả lại cho mình 20k". */
const MOST_WORDS = 3

/** What a number is in the words since the last one, if these tell of a payment. */
function judgeItself({ pieces, numbers }: Description, text: string, at: number) {
  const [before, own] = [numbers[at - 1], numbers[at]]
  if (!before || !own || !endsClause(pieces, own.next)) return undefined
  const first = pieces.at(own.at)
  // "Diesel for the f250", "tháng 10"
  if (first.isGlued || NUMBERED.has(pieces.at(own.at - 1).text)) return undefined
  const [start, end] = [pieces.at(before.next - 1).end, pieces.at(own.next - 1).end]
  const part = text.slice(start, end).split(BETWEEN_PAYMENTS).at(-1) ?? ''
  const words = part.slice(0, first.start - end).match(/\p{L}+/gu) ?? []
  if (!words.length || words.length > MOST_WORDS || HANDED.test(part)) return undefined
  if (MELON.test(part) && !isLess(worthOf(own), worthOf(before))) return undefined
  const description = describe(part)
  const { kinds, numbers: judged } = judge(weightsFor(description), description)
  const paid = KINDS.reduce(
    (sum, kind, i) => sum + (kind.startsWith('ADD_') ? (kinds[i] ?? 0) : 0),
    0,
  )
  const [only, ...others] = judged
  return only && !others.length && Math.min(paid, priceOf(only)) > CERTAIN ? only : undefined
}

/** The same number, which is no price. */
function withoutPrice({ roles, income }: JudgedNumber): JudgedNumber {
  const [none = 0, price = 0, each = 0, ...others] = roles
  return { income, roles: Float32Array.of(none + price + each, 0, 0, ...others) }
}

/**
 * Settles what the whole message leaves open. Where a number stands may tell that it is no price. And a second payment
 * may look like something that was said of the first, "rau 20k dưa 25k", "lunch 12 as well as milk 9": what it is by
 * itself counts.
 */
export const judgeAgain = (
  text: string,
  description: Description,
  judged: readonly JudgedNumber[],
): JudgedNumber[] =>
  judged.map((number, at) => {
    const own = description.numbers[at]
    // Of "40 dinner table 5" the table has no price, and so 40 is one.
    if (own?.isMeasure || (own?.isCount && isPrice(judged[at + 1]))) return withoutPrice(number)
    const before = judged[at - 1]
    const isHidden = isPrice(before) && (number.roles[0] ?? 0) > priceOf(number)
    const itself = isHidden && judgeItself(description, text, at)
    return itself && itself.income > 0 === (before?.income ?? 0) > 0 ? itself : number
  })
