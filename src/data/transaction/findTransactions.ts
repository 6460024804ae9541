import { SORT_BY } from '@/core/constants/sortCodes'
import { toAmount, toHundredths } from '@/core/money/hundredths'
import type { TransactionSection } from '@/core/types/transaction'
import type { StoredRates } from '@/data/exchangeRate/rates'
import { periodOf } from './convertToSectionsFormat'
import {
  type FoundTransactions,
  isDescending,
  type LedgerQuery,
  rangeOf,
  readLedger,
} from './readLedger'
import { startSearch } from './startSearch'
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

/** In what two lists differ, which both begin and end with the same records. */
function difference(before: readonly StoredTransaction[], after: readonly StoredTransaction[]) {
  const shorter = Math.min(before.length, after.length)
  let start = 0
  while (start < shorter && before[start] === after[start]) start++
  let end = 0
  while (end < shorter - start && before.at(-1 - end) === after.at(-1 - end)) end++
  return {
    removed: before.slice(start, before.length - end),
    added: after.slice(start, after.length - end),
  }
}

const dateOf = ({ transactions: [first] }: TransactionSection<StoredTransaction>) =>
  Number(first?.date)

/** The answer to the same question about other records. */
function renew({ query, found, ...known }: Answer, stored: readonly StoredTransaction[]) {
  const { sortBy, groupBy } = query.sort
  const { removed, added } = difference(known.stored, stored)
  const changed = [...removed, ...added]
  const isByPeriod = sortBy === SORT_BY.date && groupBy !== null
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
  const before = readLedger(query, removed, known.storedRates)
  const now = readLedger(query, added, known.storedRates)
  const renewTotal = (total: 'totalExpense' | 'totalIncome') =>
    toAmount(toHundredths(found[total]) - toHundredths(before[total]) + toHundredths(now[total]))
  return {
    totalExpense: renewTotal('totalExpense'),
    totalIncome: renewTotal('totalIncome'),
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
    const search = startSearch(filtered, query, storedRates)
    while (search.goOn(filtered.transactionGroups.length)) {}
    return { ...filtered, transactions: search.sections() }
  }
  return known ? renew(known, stored) : readLedger(query, stored, storedRates)
}
