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

type Name = ReturnType<typeof readName>
type Named = Pick<Transaction, 'amount' | 'description'>

/** In đồng thousands go without saying. */
const isSame = (said: number, amount: number) => said === amount || said * 1000 === amount

function isNamed({ amounts, words }: Name, { amount, description }: Named): boolean {
  const note = wordsOf(description ?? '')
  const isInNote = (word: string) => note.includes(word)
  if (!amounts.length) return words.length > 0 && words.every(isInNote)
  const isAmount = amounts.some((one) => isSame(one, amount))
  return isAmount && (!words.length || words.some(isInNote))
}

/** The words of a name, as they are compared: "phở 54k" is a "pho". */
export const wordsOfName = (said: string): string[] => readName(withoutCourtesy(said)).words

/**
 * Which of several transactions is meant by "trà sữa 55k", "the coffee" or "55k": the first that fits. Who has
 * said "lunch was 45 not 54" before may name it by either amount.
 */
export function findNamedTransaction<Row extends Named>(
  said: string,
  transactions: readonly Row[],
  wish = '',
): Row | undefined {
  const name = readName(withoutCourtesy(said))
  const { amounts, words } = readName(wish)
  const isCorrection = amounts.length > 1 && name.amounts.some((one) => amounts.includes(one))
  const corrected = { amounts, words: name.words.length ? name.words : words }
  return (
    (isCorrection && transactions.find((one) => isNamed(corrected, one))) ||
    transactions.find((one) => isNamed(name, one))
  )
}

/**
 * Which one is meant by an amount that it does not have yet, "phở 45k" where the phở has cost 54k: the first with
 * these words. After "wait 45" the amount alone will do.
 */
export function findCorrectedTransaction<Row extends Named>(
  said: string,
  transactions: readonly Row[],
  correction = '',
): Row | undefined {
  const { amounts, words } = readName(withoutCourtesy(said))
  if (words.length) {
    return transactions.find((one) => amounts.length > 0 && isNamed({ amounts: [], words }, one))
  }
  const isRepeated = readName(correction).amounts.some((one) => amounts.includes(one))
  return isRepeated ? transactions[0] : undefined
}
