import { queryLists } from '../base/database.ts'
import type { Hundredths } from '../base/money.ts'
import { sql } from '../base/sql.ts'
import { isGroup } from '../profiles/profile.ts'
import { type Found, selectFrom } from './find.ts'
import type { MemberShare, Transaction } from './transaction.ts'

/** What a transaction puts into sums. */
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
 * All that sums need, without the records themselves, the earliest first. Only in a group it matters who paid.
 */
export function readEntries({ profile, sources }: Found): DatedEntry[] {
  const people = isGroup(profile) ? sql`, userId, recipientId, splitFor` : sql``
  const rows = selectFrom(sources, sql`date, createdAt, type, category, amount, currency${people}`)
  return queryLists<Row>(sql`${rows} ORDER BY date, createdAt`).map(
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
