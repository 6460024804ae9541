import { query } from '../base/database.ts'
import { join, Sql, sql } from '../base/sql.ts'
import type { Profile } from '../profiles/profile.ts'
import { chosenBy, type Filter, isAllOfPeriod, membersIn } from './filter.ts'
import { LEDGER } from './transaction.ts'

/** The transactions that somebody asked for: to be read by pages, or for what they add up to. */
export interface Found {
  profile: Profile
  /** Whether nothing was chosen: in sums they are as good as all of the profile's. */
  isWhole: boolean
  /** When they were, if all from that time was asked for, be it with the chosen members alone. */
  period?: { from: number; to: number }
  /** The chosen members, without the caller. */
  members?: readonly (string | null)[]
  /** Tables, each with its conditions. */
  sources: readonly Sql[]
}

const BEFORE_EDIT = new Sql(
  LEDGER.map((field) => `doc ->> '$.before.${field}' AS ${field}`).join(', '),
)

/** Whoever is out of the profile finds what was edited since then as it was before. */
function sourcesIn({ _id, past }: Profile, conditions: Sql): Sql[] {
  if (!past) return [sql`transactions WHERE ${conditions}`]
  const edited = sql`edits WHERE accountProfileId = ${_id} AND createdAt > ${past.until}`
  const before = sql`SELECT rowid, doc -> '$.before' AS doc, ${BEFORE_EDIT} FROM ${edited}
    AND doc ->> '$.before.lastEdit.createdAt' <= ${past.until}`
  return [
    sql`transactions WHERE ${conditions} AND id NOT IN (SELECT transactionId FROM ${edited})`,
    sql`(${before}) WHERE ${conditions}`,
  ]
}

/** The transactions of a profile that the caller may see and asked for. */
export function findTransactions(
  { _id: me }: { _id: string },
  profile: Profile,
  filter: Filter,
  further: readonly Sql[] = [],
): Found {
  const isDeleted = Boolean(filter.showDeletedTransaction)
  const isNoLongerInvolved = Boolean(filter.showNoLongerInvolved)
  const chosen = [...chosenBy(me, profile, filter), ...further]
  const conditions = [
    sql`accountProfileId = ${profile._id} AND isDeleted = ${Number(isDeleted)}`,
    ...chosen,
    sql`(instr(everInvolved, ${me}) AND userId <> ${me} AND recipientId IS NOT ${me}
      AND NOT instr(splitFor, ${me})) = ${Number(isNoLongerInvolved)}`,
  ]
  return {
    profile,
    isWhole: !isDeleted && !isNoLongerInvolved && !profile.past && chosen.length === 0,
    period:
      isAllOfPeriod(filter) && further.length === 0
        ? { from: filter.from ?? -Infinity, to: filter.to ?? Infinity }
        : undefined,
    members: membersIn(filter).filter((id) => id !== me),
    sources: sourcesIn(profile, join(conditions, ' AND ')),
  }
}

/** All of a profile's transactions that count, whoever is concerned. */
export const findAll = (profile: Profile): Found => ({
  profile,
  isWhole: true,
  sources: [sql`transactions WHERE accountProfileId = ${profile._id} AND isDeleted = 0`],
})

/** Those of them within that time of one of the moments. */
export const findAround = (profile: Profile, moments: readonly number[], time: number): Found => ({
  profile,
  isWhole: false,
  sources: [
    // Looks the moments up one by one, and not whether each transaction is near to one.
    sql`(SELECT value AS moment FROM json_each(${JSON.stringify(moments)})) CROSS JOIN transactions
      WHERE accountProfileId = ${profile._id} AND isDeleted = 0
      AND date >= moment - ${time} AND date < moment + ${time}`,
  ],
})

/** Reads columns of all that was found; what follows the conditions can group them. */
export const selectFrom = (sources: readonly Sql[], columns: Sql, rest = sql``) =>
  join(
    sources.map((source) => sql`SELECT ${columns} FROM ${source} ${rest}`),
    ' UNION ALL ',
  )

/** When the first and the last of them were. */
export function datesOf({ sources }: Found): (number | undefined)[] {
  const dates = selectFrom(sources, sql`date`)
  return [sql`${dates} ORDER BY date LIMIT 1`, sql`${dates} ORDER BY date DESC LIMIT 1`].map(
    (end) => query<{ date: number }>(end)[0]?.date,
  )
}
