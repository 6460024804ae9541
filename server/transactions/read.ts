import { GROUP_BY } from '../../src/core/constants/sortCodes.ts'
import { localTime } from '../base/clock.ts'
import { toRecords } from '../base/collection.ts'
import { defineFunction, query } from '../base/database.ts'
import type { Window } from '../base/paging.ts'
import { Sql, sql } from '../base/sql.ts'
import { DAY } from '../base/time.ts'
import { convert } from '../currencies/rates.ts'
import { type Found, selectFrom } from './find.ts'
import type { Transaction } from './transaction.ts'

defineFunction(
  'convert',
  (amount: number, from: string, to: string) => convert(amount, from, to) ?? null,
)
defineFunction('localTime', localTime)

interface Sections {
  groupBy: number | null | undefined
  /** The time zone of the reader. */
  zone: string
}

interface Order {
  /** The currency in which amounts are compared. If undefined, the list is sorted by date. */
  byAmountIn?: string | undefined
  isRising: boolean
  /** How the list is divided into sections. */
  sections?: Sections
}

/** The start of a Monday. */
const FIRST_WEEK = Date.UTC(1900, 0, 1)

/** Returns an SQL expression for the section of a transaction, or undefined if the list has no sections. */
function createSectionExpression({ groupBy, zone }: Sections): Sql | undefined {
  const local = sql`localTime(date, ${zone})`
  const every = (length: number) => sql`CAST((${local} - ${FIRST_WEEK}) / ${length} AS INTEGER)`
  if (groupBy === GROUP_BY.date) return every(DAY)
  if (groupBy === GROUP_BY.week) return every(7 * DAY)
  if (groupBy !== GROUP_BY.month) return undefined
  return sql`strftime('%Y-%m', ${local} / 1000, 'unixepoch')`
}

/**
 * Returns a page of the found transactions. If their dates or amounts are equal, the time of recording decides.
 * In a list that is sorted by amount, the transactions of a section stay together, and the sections are sorted
 * by their first amount.
 */
export function readTransactions(
  { sources }: Found,
  { skip, limit }: Window,
  { byAmountIn, isRising, sections }: Order,
): Transaction[] {
  const place = byAmountIn ? sql`coalesce(convert(amount, currency, ${byAmountIn}), 0)` : sql`date`
  const section = byAmountIn && sections && createSectionExpression(sections)
  const columns = sql`doc, ${place} AS place, createdAt, rowid AS recorded`
  const inOrder = (fields: string[]) =>
    new Sql(`ORDER BY ${fields.map((field) => (isRising ? field : `${field} DESC`)).join(', ')}`)
  const page = sql`LIMIT ${limit} OFFSET ${skip}`
  const byPlace = ['place', 'createdAt', 'recorded']
  if (!section) {
    return toRecords(query(sql`${selectFrom(sources, columns)} ${inOrder(byPlace)} ${page}`))
  }
  const first = new Sql(isRising ? 'min(place)' : 'max(place)')
  return toRecords(
    query(sql`WITH found AS (${selectFrom(sources, sql`${columns}, ${section} AS section`)})
      SELECT doc FROM found
      JOIN (SELECT section, ${first} AS first FROM found GROUP BY section) USING (section)
      ${inOrder(['first', 'section', ...byPlace])} ${page}`),
  )
}
