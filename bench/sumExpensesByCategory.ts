/*
 * Adds up one month's expenses per category by going through all stored transactions once. A
 * category without expenses has no entry.
 */
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import type { RecordOf } from '@/core/database/schema'

type Transaction = RecordOf<typeof TransactionsCollection>

/** Returns the month's expenses by category, in hundredths. */
export function sumExpensesByCategory(realm: Database, accountProfileId: string, month: Date) {
  const from = new Date(month.getFullYear(), month.getMonth(), 1)
  // `Date` carries month 12 over, so December ends at January 1 of the next year.
  const to = new Date(month.getFullYear(), month.getMonth() + 1, 1)
  const sums = new Map<string, number>()
  for (const transaction of realm.all(TransactionsCollection)) {
    if (!isExpenseIn(transaction, accountProfileId, from, to)) continue
    const sum = sums.get(transaction.category) ?? 0
    // Rounds each amount to a whole number before adding, so 0.1 and 0.2 give exactly 30.
    sums.set(transaction.category, sum + Math.round(transaction.amount * 100))
  }
  return sums
}

/**
 * The start belongs to the month and the end does not, so midnight between two months counts only
 * once.
 */
const isExpenseIn = (transaction: Transaction, accountProfileId: string, from: Date, to: Date) =>
  transaction.accountProfileId === accountProfileId &&
  transaction.type === 'EXPENSE' &&
  !transaction.isDeleted &&
  transaction.date >= from &&
  transaction.date < to
