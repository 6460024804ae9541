import { toRecords } from '../base/collection.ts'
import { defineFunction, query } from '../base/database.ts'
import type { Window } from '../base/paging.ts'
import { Sql, sql } from '../base/sql.ts'
import { convert } from '../currencies/rates.ts'
import { type Found, selectFrom } from './find.ts'
import type { Transaction } from './transaction.ts'

defineFunction(
  'convert',
  (amount: number, from: string, to: string) => convert(amount, from, to) ?? null,
)

interface Order {
  /** The currency in which amounts are compared; without one it goes by the dates. */
  byAmountIn?: string | undefined
  isRising: boolean
}

/** One page of the found transactions. Of two equal ones that recorded later is the newer one. */
export function readTransactions(
  { sources }: Found,
  { skip, limit }: Window,
  { byAmountIn, isRising }: Order,
): Transaction[] {
  const place = byAmountIn ? sql`coalesce(convert(amount, currency, ${byAmountIn}), 0)` : sql`date`
  const rows = selectFrom(sources, sql`doc, ${place} AS place, createdAt, rowid AS recorded`)
  const order = new Sql(
    isRising ? 'place, createdAt, recorded' : 'place DESC, createdAt DESC, recorded DESC',
  )
  return toRecords(query(sql`${rows} ORDER BY ${order} LIMIT ${limit} OFFSET ${skip}`))
}
