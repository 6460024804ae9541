import type { Input } from '../base/schemaTypes.ts'
import { among, join, Sql, sql } from '../base/sql.ts'
import { fold } from '../base/text.ts'
import { isGroup, type Profile } from '../profiles/profile.ts'
import { namesOfTag } from './builtInTags.ts'

export type Filter = Omit<Input<'TransactionFilterInput'>, 'accountProfileId'>

type Ids = readonly (string | null)[]

/** The filters by member. Each stands for a role that members can have in a transaction. */
const ROLES = ['paidBy', 'paidFor', 'sentTo', 'receivedFrom'] as const

export const membersIn = (filter: Filter): Ids => ROLES.flatMap((role) => filter[role] ?? [])

/**
 * Whether the filter selects a period completely: only by dates, or also by members in all of their roles.
 * Other filters leave out some of the payments between the members.
 */
export const isAllOfPeriod = (filter: Filter): boolean =>
  !filter.tags?.length &&
  !filter.showDeletedTransaction &&
  !filter.showNoLongerInvolved &&
  membersIn(filter).every((id) => ROLES.every((role) => filter[role]?.includes(id)))

const hasShare = (condition: Sql) =>
  sql`EXISTS (SELECT 1 FROM json_each(splitFor) WHERE ${condition} AND value ->> 'amount' > 0)`

/** Returns a condition for the filters by member. A transaction must match one of them and involve the caller. */
function createMemberConditions(me: string, filter: Filter): Sql[] {
  const isMine = hasShare(sql`value ->> 'memberId' = ${me}`)
  const choices: [Ids | null | undefined, (ids: Ids) => Sql][] = [
    [
      filter.paidBy,
      (ids) =>
        sql`type = 'GROUP_EXPENSE' AND userId ${among(ids)} AND (userId = ${me} OR ${isMine})`,
    ],
    [
      filter.paidFor,
      (ids) =>
        hasShare(
          sql`value ->> 'memberId' ${among(ids)} AND ${me} IN (userId, value ->> 'memberId')`,
        ),
    ],
    [filter.sentTo, (ids) => sql`userId = ${me} AND recipientId ${among(ids)}`],
    [filter.receivedFrom, (ids) => sql`recipientId = ${me} AND userId ${among(ids)}`],
  ]
  const conditions = choices.flatMap(([ids, toSql]) => (ids?.length ? [sql`(${toSql(ids)})`] : []))
  return conditions.length > 0 ? [sql`(${join(conditions, ' OR ')})`] : []
}

/** Returns the SQL conditions of a filter, or an empty list if it selects all transactions. */
export function chosenBy(me: string, profile: Profile, filter: Filter): Sql[] {
  const { from, to, tags } = filter
  // Groups have no filter by category.
  const categories = isGroup(profile) ? [] : [...(filter.income ?? []), ...(filter.expense ?? [])]
  const names = tags?.flatMap((tag) => namesOfTag(tag ?? ''))
  const conditions = [
    from != null && sql`date >= ${from}`,
    to != null && sql`date <= ${to}`,
    categories.length > 0 && sql`category ${among(categories)}`,
    names?.length && sql`EXISTS (SELECT 1 FROM json_each(tags) WHERE value ${among(names)})`,
    ...createMemberConditions(me, filter),
  ]
  return conditions.filter((condition) => condition instanceof Sql)
}

/**
 * Returns the condition for a search text, or an empty list if there is none. The search ignores case and
 * accents.
 */
export function searchFor(text: string | null | undefined): Sql[] {
  const searched = fold(text?.trim() ?? '')
  return searched ? [sql`instr(searchText, ${searched})`] : []
}
