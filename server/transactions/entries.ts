import { queryRowsAsArrays } from '../base/database.ts'
import type { Hundredths } from '../base/money.ts'
import { sql } from '../base/sql.ts'
import { isGroupProfile } from '../profiles/profile.ts'
import { createSelectQuery, type TransactionSelection } from './selectTransactions.ts'
import type { MemberShare, Transaction } from './transaction.ts'

/** The fields of a transaction that are needed to calculate totals. */
export type Entry = Pick<
  Transaction,
  'type' | 'category' | 'amount' | 'currency' | 'userId' | 'recipientId' | 'splitFor'
>

export type DatedEntry = Entry & Pick<Transaction, 'date'>

type Row = [
  date: number,
  createdAt: number,
  type: Entry['type'],
  category: string,
  amount: Hundredths,
  currency: string,
  userId?: string,
  recipientId?: string | null,
  splitFor?: string,
]

const NO_SHARES: MemberShare[] = []

/**
 * Reads the amounts of the selected transactions, oldest first. Reads only the columns that totals need, which
 * is faster than parsing the records.
 */
export function readTransactionAmounts({ profile, sources }: TransactionSelection): DatedEntry[] {
  const memberColumns = isGroupProfile(profile) ? sql`, userId, recipientId, splitFor` : sql``
  const rows = createSelectQuery(
    sources,
    sql`date, createdAt, type, category, amount, currency${memberColumns}`,
  )
  return queryRowsAsArrays<Row>(sql`${rows} ORDER BY date, createdAt`).map(
    ([date, , type, category, amount, currency, userId = '', recipientId = null, splitFor]) => ({
      date,
      type,
      category,
      amount,
      currency,
      userId,
      recipientId,
      splitFor: splitFor ? JSON.parse(splitFor) : NO_SHARES,
    }),
  )
}
