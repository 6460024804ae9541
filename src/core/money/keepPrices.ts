import { LEADS } from './amountWords.ts'
import type { Read } from './numerals.ts'
import type { Pieces } from './pieces.ts'

export interface Amount extends Read {
  currencies?: readonly string[]
  /** How it is known for money. A plain number may as well be a count, and "5m" a length. */
  sign: 'sure' | 'plain' | 'length'
}

export interface Found extends Amount {
  from: number
  /** Where the number itself begins, without what leads to it. */
  at: number
  clause: number
  clauseStart: number
}

/** These say more about a thing, and name none: "2 bath towels 24 today". */
const TRAILING =
  /^(today|yesterday|tonight|total|altogether|now|each|cash|extra|there|back|please|pls|thanks|hôm|nay|qua|nhé|nha|rồi)$/
/** Between a deed and how many: "got 2 coffees 9", "for 6 at 8pm 210". */
export const BEFORE_COUNTS =
  /^(for|the|last|first|my|got|bought|buy|sold|did|made|met|had|w|with|drank|ate|mua|bán|được|đc|cho|\w+ed)$/

/**
 * Which of the numbers that may be money are prices. Beside others a bare one needs a thing of its own:
 * "coffee 4 lunch 12", "15 cab 8 sandwich". In "levis 501 89.99", "got 2 coffees 9" and "vá xe 2 lỗ 40k"
 * it names or counts one. And nobody who spends thousands pays in ones.
 */
export function keepPrices(found: Found[], pieces: Pieces): Found[] {
  const isInThousands = found.some(({ sign, value }) => sign === 'sure' && value >= 5000)
  const isThing = (at: number) =>
    pieces.at(at).kind === 'word' && !TRAILING.test(pieces.at(at).text)
  const isPlural = (at: number) => /^[a-z]{2,}s$/.test(pieces.at(at).text)

  function isPrice({ sign, value, clause, clauseStart, at, next }: Found, index: number): boolean {
    if (sign === 'sure') return true
    const own = found.filter((other) => other.clause === clause)
    const [first, last] = [own[0], own.at(-1)]
    const following = own.find((other) => other.at > at)
    const isFew = value <= 12
    if (sign === 'length') {
      return !own.some((other) => other.sign === 'sure') && !(following && following.value < 100)
    }
    // "Met 2 friends for sushi, my bit was 23.40"
    if (own.length === 1) {
      const counts = found.length > 1 && isFew && isPlural(next)
      return !counts && (!isInThousands || value >= 10)
    }
    // "levis 501 89.99", but "80 for 2 tickets" and "2 wines 28 1 cheese 9"
    const isNamed = following?.from === next && !LEADS.has(pieces.at(next - 1).text)
    if (isNamed && !(following.value <= 12 && isThing(following.next))) return false
    const isAfterDeed = BEFORE_COUNTS.test(pieces.at(at - 1).text)
    const isAmountFirst = first?.from === clauseStart && last && isThing(last.next)
    if (isAmountFirst) {
      const counts = isAfterDeed && (isPlural(next) || isFew)
      return !counts && (index === 0 || isThing(next)) && !(isInThousands && value < 10)
    }
    // "The total was 38 for 4 pizzas"
    if (isAfterDeed && isFew && own.some((other) => other.value > value)) return false
    const hasSure = own.some((other) => other.sign === 'sure')
    if (at === clauseStart || isAfterDeed) return !following && !hasSure
    if (!following) return !isThing(next) || !hasSure
    // "1 bread 2 milk 5.60"
    if (value === 1 || (first?.at === clauseStart && isFew)) return false
    if (isInThousands) return value >= 10 && value % 5 === 0
    return !(own.length === 2 && isFew && isPlural(next) && value < following.value)
  }

  return found.filter(isPrice)
}
