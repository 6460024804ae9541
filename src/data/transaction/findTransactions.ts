import type { TransactionSection } from '@/core/types/transaction'
import type { StoredRates } from '@/data/exchangeRate/rates'
import { periodOf } from './convertToSectionsFormat'
import {
  addUp,
  BY_DATE,
  type FoundTransactions,
  isDescending,
  type LedgerQuery,
  rangeOf,
  readLedger,
  searchIn,
} from './searchLedger'
import type { StoredTransaction } from './storedTransaction'

interface Answer {
  question: string
  query: LedgerQuery
  stored: readonly StoredTransaction[]
  storedRates: StoredRates
  found: FoundTransactions
}

/** Of all screens that show transactions, and of some searches. */
const MOST_ANSWERS = 8

/** More changes than these come from another tab or a new ledger, and concern most of the list. */
const MOST_CHANGES = 20

/** The latest ones, newest first. */
let answers: readonly Answer[] = []

/** The records in which two lists differ, which both begin and end with the same ones. */
function difference(before: readonly StoredTransaction[], after: readonly StoredTransaction[]) {
  if (before === after) return []
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++
  return [...before.slice(start, before.length - end), ...after.slice(start, after.length - end)]
}

const dateOf = ({ transactions: [first] }: TransactionSection) => Number(first?.date)

/** The answer to the same question about other records. */
function renew({ query, found, ...known }: Answer, stored: readonly StoredTransaction[]) {
  const { sortBy, groupBy } = query.sort
  const changed = difference(known.stored, stored)
  const isByPeriod = sortBy === BY_DATE && groupBy !== null
  if (!isByPeriod || changed.length > MOST_CHANGES) {
    return readLedger(query, stored, known.storedRates)
  }

  // Only the days, weeks or months in which something has changed are put together again.
  const [from, to] = rangeOf(query)
  let sections = found.transactions
  for (const [start, end] of new Map(changed.map(({ date }) => periodOf(date, groupBy)))) {
    const range = { from: Math.max(from, start), to: Math.min(to, end - 1) }
    const { transactions } = readLedger({ ...query, range }, stored, known.storedRates)
    const earlier = sections.filter((section) => dateOf(section) < start)
    const later = sections.filter((section) => dateOf(section) >= end)
    sections = isDescending(query.sort)
      ? [...later, ...transactions, ...earlier]
      : [...earlier, ...transactions, ...later]
  }
  return {
    ...addUp(sections),
    transactions: sections,
    transactionGroups: sections.flatMap(({ transactions }) => transactions),
  }
}

/** Screens leave out what they do not ask for, or hand in an empty list. */
const toText = (query: LedgerQuery) =>
  JSON.stringify([
    ...[query.userId, query.accountProfileId, query.searchText ?? '', query.isDeleted ?? false],
    ...[query.categories ?? [], query.tags ?? [], rangeOf(query), query.currency],
    ...[query.sort.sortBy, query.sort.orderBy, query.sort.groupBy],
  ])

/**
 * Finds transactions of the device in their sections, with their sums. Asked the same again it reads
 * little or nothing: screens ask whenever they come to the front, and after every change.
 */
export function findTransactions(
  query: LedgerQuery,
  stored: readonly StoredTransaction[],
  storedRates: StoredRates,
): FoundTransactions {
  const question = toText(query)
  const known = answers.find(
    (answer) => answer.storedRates === storedRates && answer.question === question,
  )
  const found = answer(query, stored, storedRates, known)
  const others = answers.filter((answer) => answer !== known)
  answers = [{ question, query, stored, storedRates, found }, ...others].slice(0, MOST_ANSWERS)
  return found
}

function answer(
  query: LedgerQuery,
  stored: readonly StoredTransaction[],
  storedRates: StoredRates,
  known: Answer | undefined,
) {
  if (known?.stored === stored) return known.found
  if (query.searchText?.trim()) {
    // While somebody types, the filters and with them the sums stay the same.
    const filtered = findTransactions({ ...query, searchText: '' }, stored, storedRates)
    return searchIn(filtered, query, storedRates)
  }
  return known ? renew(known, stored) : readLedger(query, stored, storedRates)
}
