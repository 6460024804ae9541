import { findNumbers, worthOf } from '@/core/reading/findNumbers'
import { normalizeText } from '@/core/reading/normalizeText'
import { Pieces } from '@/core/reading/pieces'
import type { Transaction } from '@/core/types/transaction'
import { withoutCourtesy } from './withoutCourtesy'

/** Said of any transaction, without marks. */
const OF_ANY = new Set(
  `the that this one my a an of for expense income transaction payment delete remove edit change
  cai khoan mon giao dich do nay kia tien xoa huy bo sua chon`.split(/\s+/),
)

const wordsOf = (text: string): string[] => normalizeText(text).match(/\p{L}+/gu) ?? []

/** What somebody names, as words without its amounts. */
function readName(said: string) {
  const pieces = new Pieces(said)
  const numbers = findNumbers(pieces)
  const isOfNumber = (place: number) => numbers.some(({ at, next }) => at <= place && place < next)
  const words = Array.from({ length: pieces.length }, (_, place) => pieces.at(place))
    .filter(({ kind }, place) => kind === 'word' && !isOfNumber(place))
    .map(({ text }) => normalizeText(text))
  return { amounts: numbers.map(worthOf), words: words.filter((word) => !OF_ANY.has(word)) }
}

/**
 * Which of several transactions is meant by "trà sữa 55k", "the coffee" or "55k": the first that fits. In
 * đồng thousands go without saying.
 */
export function findNamedTransaction<Named extends Pick<Transaction, 'amount' | 'description'>>(
  said: string,
  transactions: readonly Named[],
): Named | undefined {
  const { amounts, words } = readName(withoutCourtesy(said))
  return transactions.find(({ amount, description }) => {
    const note = wordsOf(description ?? '')
    const isInNote = (word: string) => note.includes(word)
    if (!amounts.length) return words.length > 0 && words.every(isInNote)
    const isAmount = amounts.some((one) => one === amount || one * 1000 === amount)
    return isAmount && (!words.length || words.some(isInNote))
  })
}
