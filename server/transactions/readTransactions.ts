import { GROUP_BY } from '../../src/core/constants/sortCodes.ts'
import { parseRecords } from '../base/collection.ts'
import { defineSqlFunction, queryRows } from '../base/database.ts'
import type { PageWindow } from '../base/paging.ts'
import { Sql, sql } from '../base/sql.ts'
import { DAY } from '../base/time.ts'
import { toLocalTime } from '../base/timeZone.ts'
import { convertAmount } from '../currencies/exchangeRates.ts'
import { createSelectQuery, type TransactionSelection } from './selectTransactions.ts'
import type { Transaction } from './transaction.ts'

defineSqlFunction(
  'convert',
  (amount: number, from: string, to: string) => convertAmount(amount, from, to) ?? null,
)
defineSqlFunction('localTime', toLocalTime)

interface Sections {
  groupBy: number | null | undefined
  /** The time zone of the reader. */
  zone: string
}

interface Order {
  /** Sorts the list by amount, converted to this currency. If undefined, the list is sorted by date. */
  byAmountIn?: string | undefined
  isAscending: boolean
  sections?: Sections
}

const FIRST_MONDAY = Date.UTC(1900, 0, 1)

/** Returns an SQL expression for the day, week or month of a transaction, or undefined if the list is not grouped. */
function createSectionExpression({ groupBy, zone }: Sections): Sql | undefined {
  const local = sql`localTime(date, ${zone})`
  const every = (length: number) => sql`CAST((${local} - ${FIRST_MONDAY}) / ${length} AS INTEGER)`
  if (groupBy === GROUP_BY.date) return every(DAY)
  if (groupBy === GROUP_BY.week) return every(7 * DAY)
  if (groupBy !== GROUP_BY.month) return undefined
  return sql`strftime('%Y-%m', ${local} / 1000, 'unixepoch')`
}

/**
 * Reads one page of the selected transactions. Transactions with the same date or amount are sorted by the
 * time at which they were recorded.
 *
 * If a list is sorted by amount and grouped by month, for example, the transactions of each month stay together.
 */
export function readTransactions(
  { sources }: TransactionSelection,
  { skip, limit }: PageWindow,
  { byAmountIn, isAscending, sections }: Order,
): Transaction[] {
  const place = byAmountIn ? sql`coalesce(convert(amount, currency, ${byAmountIn}), 0)` : sql`date`
  const section = byAmountIn && sections && createSectionExpression(sections)
  const columns = sql`doc, ${place} AS place, createdAt, rowid AS recorded`
  const inOrder = (fields: string[]) =>
    new Sql(`ORDER BY ${fields.map((field) => (isAscending ? field : `${field} DESC`)).join(', ')}`)
  const page = sql`LIMIT ${limit} OFFSET ${skip}`
  const byPlace = ['place', 'createdAt', 'recorded']
  if (!section) {
    return parseRecords(
      queryRows(sql`${createSelectQuery(sources, columns)} ${inOrder(byPlace)} ${page}`),
    )
  }
  const first = new Sql(isAscending ? 'min(place)' : 'max(place)')
  return parseRecords(
    queryRows(sql`WITH found AS (${createSelectQuery(sources, sql`${columns}, ${section} AS section`)})
      SELECT doc FROM found
      JOIN (SELECT section, ${first} AS first FROM found GROUP BY section) USING (section)
      ${inOrder(['first', 'section', ...byPlace])} ${page}`),
  )
}
