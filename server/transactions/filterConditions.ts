import type { Input } from '../base/schemaTypes.ts'
import { createInCondition, joinSql, Sql, sql } from '../base/sql.ts'
import { toSearchText } from '../base/text.ts'
import { isGroupProfile, type Profile } from '../profiles/profile.ts'
import { getTagTranslations } from './builtInTags.ts'

export type Filter = Omit<Input<'TransactionFilterInput'>, 'accountProfileId'>

type Ids = readonly (string | null)[]

/** The filters by member. Each stands for a role that members can have in a transaction. */
const ROLES = ['paidBy', 'paidFor', 'sentTo', 'receivedFrom'] as const

export const getFilteredMembers = (filter: Filter): Ids =>
  ROLES.flatMap((role) => filter[role] ?? [])

/**
 * Whether the filter selects a period completely: only by dates, or also by members in all of their roles.
 * Other filters leave out some of the payments between the members.
 */
export const hasOnlyPeriodFilter = (filter: Filter): boolean =>
  !filter.tags?.length &&
  !filter.showDeletedTransaction &&
  !filter.showNoLongerInvolved &&
  getFilteredMembers(filter).every((id) => ROLES.every((role) => filter[role]?.includes(id)))

const hasShare = (condition: Sql) =>
  sql`EXISTS (SELECT 1 FROM json_each(splitFor) WHERE ${condition} AND value ->> 'amount' > 0)`

/** Returns a condition for the filters by member. A transaction must match one of them and involve the caller. */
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

/**
 * Returns the condition for a search text, or an empty list if there is none. The search ignores case and
 * accents.
 */
export function createSearchConditions(text: string | null | undefined): Sql[] {
  const searched = toSearchText(text?.trim() ?? '')
  return searched ? [sql`instr(searchText, ${searched})`] : []
}
