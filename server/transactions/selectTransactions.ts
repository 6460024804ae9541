import { queryRows } from '../base/database.ts'
import { joinSql, Sql, sql } from '../base/sql.ts'
import type { Profile } from '../profiles/profile.ts'
import {
  createFilterConditions,
  type Filter,
  getFilteredMembers,
  hasOnlyPeriodFilter,
} from './filterConditions.ts'
import { INDEXED_FIELDS } from './transaction.ts'

/** Describes which transactions to read. Other functions use it to read one page of them, or their totals. */
export interface TransactionSelection {
  profile: Profile
  /** Whether all transactions of the profile are selected. Their totals are cached. */
  isUnfiltered: boolean
  /**
   * The selected period. Undefined if another filter, such as a tag, excludes some transactions of the period.
   */
  period?: { from: number; to: number }
  /** The members in the filter, without the user who sent the request. */
  members?: readonly (string | null)[]
  /** The tables to read, each with its conditions, as they follow FROM in an SQL query. */
  sources: readonly Sql[]
}

const BEFORE_EDIT = new Sql(
  INDEXED_FIELDS.map((field) => `doc ->> '$.before.${field}' AS ${field}`).join(', '),
)

/**
 * Returns the tables to read, with their conditions. Former members see each transaction as it was when they left, so
 * later edits are undone with the edit history. They also see money that they sent or received after they left.
 */
function createSources(me: string, { _id, past }: Profile, conditions: Sql): Sql[] {
  if (!past) return [sql`transactions WHERE ${conditions}`]
  const edited = sql`edits WHERE accountProfileId = ${_id} AND createdAt > ${past.until}`
  const before = sql`SELECT rowid, doc -> '$.before' AS doc, ${BEFORE_EDIT} FROM ${edited}
    AND doc ->> '$.before.lastEdit.createdAt' <= ${past.until}`
  return [
    sql`transactions WHERE ${conditions} AND id NOT IN (SELECT transactionId FROM ${edited})`,
    sql`(${before}) WHERE ${conditions}`,
    sql`transactions WHERE ${conditions} AND createdAt > ${past.until} AND ${me} IN (userId, recipientId)`,
  ]
}

/** Selects the transactions of a profile that match the filter. Leaves out those that the user may not see. */
export function selectTransactions(
  { _id: me }: { _id: string },
  profile: Profile,
  filter: Filter,
  extraConditions: readonly Sql[] = [],
): TransactionSelection {
  const isDeleted = Boolean(filter.showDeletedTransaction)
  const isNoLongerInvolved = Boolean(filter.showNoLongerInvolved)
  const chosen = [...createFilterConditions(me, profile, filter), ...extraConditions]
  const conditions = [
    sql`accountProfileId = ${profile._id} AND isDeleted = ${Number(isDeleted)}`,
    ...chosen,
    sql`(instr(everInvolved, ${me}) AND userId <> ${me} AND recipientId IS NOT ${me}
      AND NOT instr(splitFor, ${me})) = ${Number(isNoLongerInvolved)}`,
  ]
  return {
    profile,
    isUnfiltered: !isDeleted && !isNoLongerInvolved && !profile.past && chosen.length === 0,
    period:
      hasOnlyPeriodFilter(filter) && extraConditions.length === 0
        ? { from: filter.from ?? -Infinity, to: filter.to ?? Infinity }
        : undefined,
    members: getFilteredMembers(filter).filter((id) => id !== me),
    sources: createSources(me, profile, joinSql(conditions, ' AND ')),
  }
}

/** Selects all transactions of a profile, except for deleted ones. */
export const selectAllTransactions = (profile: Profile): TransactionSelection => ({
  profile,
  isUnfiltered: true,
  sources: [sql`transactions WHERE accountProfileId = ${profile._id} AND isDeleted = 0`],
})

/** Selects the transactions whose date is at most `maxDistance` away from one of the times. */
export const selectTransactionsNear = (
  profile: Profile,
  times: readonly number[],
  maxDistance: number,
): TransactionSelection => ({
  profile,
  isUnfiltered: false,
  sources: [
    // CROSS JOIN makes SQLite search the index once for each time, instead of reading all transactions.
    sql`(SELECT value AS moment FROM json_each(${JSON.stringify(times)})) CROSS JOIN transactions
      WHERE accountProfileId = ${profile._id} AND isDeleted = 0
      AND date >= moment - ${maxDistance} AND date < moment + ${maxDistance}`,
  ],
})

/** Returns an SQL query for columns of the selected transactions. `rest` can add clauses such as GROUP BY. */
export const createSelectQuery = (sources: readonly Sql[], columns: Sql, rest = sql``) =>
  joinSql(
    sources.map((source) => sql`SELECT ${columns} FROM ${source} ${rest}`),
    ' UNION ALL ',
  )

/** Returns the dates of the earliest and the latest selected transaction. */
export function findFirstAndLastDate({ sources }: TransactionSelection): (number | undefined)[] {
  const dates = createSelectQuery(sources, sql`date`)
  return [sql`${dates} ORDER BY date LIMIT 1`, sql`${dates} ORDER BY date DESC LIMIT 1`].map(
    (end) => queryRows<{ date: number }>(end)[0]?.date,
  )
}
