import type { Input } from '../base/schemaTypes.ts'
import { createInCondition, joinSql, Sql, sql } from '../base/sql.ts'
import { toSearchText } from '../base/text.ts'
import { isGroupProfile, type Profile } from '../profiles/profile.ts'
import { getTagTranslations } from './builtInTags.ts'

export type Filter = Omit<Input<'TransactionFilterInput'>, 'accountProfileId'>

type Ids = readonly (string | null)[]

/** The filters by member. For example, `paidBy` contains the members who paid a bill. */
const ROLES = ['paidBy', 'paidFor', 'sentTo', 'receivedFrom'] as const

export const getFilteredMembers = (filter: Filter): Ids =>
  ROLES.flatMap((role) => filter[role] ?? [])

/**
 * Whether the filter selects all payments between the chosen members in a period. Only then can their open
 * debts be calculated exactly.
 */
export const hasOnlyPeriodFilter = (filter: Filter): boolean =>
  !filter.tags?.length &&
  !filter.showDeletedTransaction &&
  !filter.showNoLongerInvolved &&
  getFilteredMembers(filter).every((id) => ROLES.every((role) => filter[role]?.includes(id)))

const hasShare = (condition: Sql) =>
  sql`EXISTS (SELECT 1 FROM json_each(splitFor) WHERE ${condition} AND value ->> 'amount' > 0)`

/**
 * Returns the SQL condition for the filters by member. A transaction must match at least one of the filters
 * and involve the member `me`.
 */
function createMemberConditions(me: string, filter: Filter): Sql[] {
  const isMine = hasShare(sql`value ->> 'memberId' = ${me}`)
  const choices: [Ids | null | undefined, (ids: Ids) => Sql][] = [
    [
      filter.paidBy,
      (ids) =>
        sql`type = 'GROUP_EXPENSE' AND userId ${createInCondition(ids)} AND (userId = ${me} OR ${isMine})`,
    ],
    [
      filter.paidFor,
      (ids) =>
        hasShare(
          sql`value ->> 'memberId' ${createInCondition(ids)} AND ${me} IN (userId, value ->> 'memberId')`,
        ),
    ],
    [filter.sentTo, (ids) => sql`userId = ${me} AND recipientId ${createInCondition(ids)}`],
    [filter.receivedFrom, (ids) => sql`recipientId = ${me} AND userId ${createInCondition(ids)}`],
  ]
  const conditions = choices.flatMap(([ids, toSql]) => (ids?.length ? [sql`(${toSql(ids)})`] : []))
  return conditions.length > 0 ? [sql`(${joinSql(conditions, ' OR ')})`] : []
}

/** Returns the SQL conditions of a filter, or an empty list if it selects all transactions. */
export function createFilterConditions(me: string, profile: Profile, filter: Filter): Sql[] {
  const { from, to, tags } = filter
  // Groups have no filter by category.
  const categories = isGroupProfile(profile)
    ? []
    : [...(filter.income ?? []), ...(filter.expense ?? [])]
  const names = tags?.flatMap((tag) => getTagTranslations(tag ?? ''))
  const conditions = [
    from != null && sql`date >= ${from}`,
    to != null && sql`date <= ${to}`,
    categories.length > 0 && sql`category ${createInCondition(categories)}`,
    names?.length &&
      sql`EXISTS (SELECT 1 FROM json_each(tags) WHERE value ${createInCondition(names)})`,
    ...createMemberConditions(me, filter),
  ]
  return conditions.filter((condition) => condition instanceof Sql)
}

/** Returns the SQL condition for a search text, or an empty list if the text is empty. Ignores case and accents. */
export function createSearchConditions(text: string | null | undefined): Sql[] {
  const searched = toSearchText(text?.trim() ?? '')
  return searched ? [sql`instr(searchText, ${searched})`] : []
}
