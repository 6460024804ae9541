import { findNumbers, getMoneyValue } from '@/core/analysis/findNumbers'
import { normalizeText } from '@/core/analysis/normalizeText'
import { TextPieces } from '@/core/analysis/textPieces'
import type { Transaction } from '@/core/types/transaction'
import { removeFillerWords } from './removeFillerWords'

/** Words that are too general to identify a transaction. They are written without accents. */
const GENERAL_WORDS = new Set(
  `the that this one my a an of for expense income transaction payment delete remove edit change
  cai khoan mon giao dich do nay kia tien xoa huy bo sua chon`.split(/\s+/),
)

/** Returns the words in a transaction's note, without accents. */
export const splitNoteIntoWords = (note?: string | null): string[] =>
  normalizeText(note ?? '').match(/\p{L}+/gu) ?? []

/** Splits a text into its numbers and the words around them. */
export function splitIntoNumbersAndWords(text: string) {
  const pieces = new TextPieces(text)
  const numbers = findNumbers(pieces)
  const isInNumber = (place: number) => numbers.some(({ at, next }) => at <= place && place < next)
  const words = Array.from({ length: pieces.length }, (_, place) => pieces.at(place))
    .filter(({ kind }, place) => kind === 'word' && !isInNumber(place))
    .map((piece) => piece.text)
  return { numbers, words }
}

/**
 * Whether an amount that the user wrote equals the amount of a transaction. In đồng, users omit the thousands: "phở
 * 45" means 45,000.
 */
export const isSameAmount = (writtenAmount: number, transactionAmount: number) =>
  writtenAmount === transactionAmount || writtenAmount * 1000 === transactionAmount

/**
 * Finds the transaction that the user means by a text such as "the taxi" or "taxi 18". The transaction's note must
 * contain every word of the text. An amount without words, such as "18", finds nothing, because it is a new payment.
 */
export function findNamedTransaction<Row extends Pick<Transaction, 'amount' | 'description'>>(
  text: string,
  transactions: readonly Row[],
): Row | undefined {
  const { numbers, words } = splitIntoNumbersAndWords(removeFillerWords(text))
  const amounts = numbers.map(getMoneyValue)
  const nameWords = words.map(normalizeText).filter((word) => !GENERAL_WORDS.has(word))
  if (!nameWords.length) return undefined
  return transactions.find(({ amount, description }) => {
    const note = splitNoteIntoWords(description)
    const hasAmount = !amounts.length || amounts.some((written) => isSameAmount(written, amount))
    return hasAmount && nameWords.every((word) => note.includes(word))
  })
}
