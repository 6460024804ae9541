import type { Input } from '../base/schemaTypes.ts'
import { among, join, Sql, sql } from '../base/sql.ts'
import { fold } from '../base/text.ts'
import { isGroup, type Profile } from '../profiles/profile.ts'
import { namesOfTag } from './builtInTags.ts'

export type Filter = Omit<Input<'TransactionFilterInput'>, 'accountProfileId'>

type Ids = readonly (string | null)[]

/** What a chosen member may have had to do with a transaction. */
const ROLES = ['paidBy', 'paidFor', 'sentTo', 'receivedFrom'] as const

export const membersIn = (filter: Filter): Ids => ROLES.flatMap((role) => filter[role] ?? [])

/** Whether everything in a period is asked for, be it with some members alone. */
export const isAllOfPeriod = (filter: Filter): boolean =>
  !filter.tags?.length &&
  !filter.showDeletedTransaction &&
  !filter.showNoLongerInvolved &&
  membersIn(filter).every((id) => ROLES.every((role) => filter[role]?.includes(id)))

const hasShare = (condition: Sql) =>
  sql`EXISTS (SELECT 1 FROM json_each(splitFor) WHERE ${condition} AND value ->> 'amount' > 0)`

/** The chosen members, each seen from the caller's side; a transaction has to fit one of them. */
function membersChosen(me: string, filter: Filter): Sql[] {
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

/** What somebody chose among the transactions of a profile; nothing when all are meant. */
export function chosenBy(me: string, profile: Profile, filter: Filter): Sql[] {
  const { from, to, tags } = filter
  // A group's transactions have no categories to choose from.
  const categories = isGroup(profile) ? [] : [...(filter.income ?? []), ...(filter.expense ?? [])]
  const names = tags?.flatMap((tag) => namesOfTag(tag ?? ''))
  const conditions = [
    from != null && sql`date >= ${from}`,
    to != null && sql`date <= ${to}`,
    categories.length > 0 && sql`category ${among(categories)}`,
    names?.length && sql`EXISTS (SELECT 1 FROM json_each(tags) WHERE value ${among(names)})`,
    ...membersChosen(me, filter),
  ]
  return conditions.filter((condition) => condition instanceof Sql)
}

/** Texts are compared without case and accents. */
export function searchFor(text: string | null | undefined): Sql[] {
  const searched = fold(text?.trim() ?? '')
  return searched ? [sql`instr(searchText, ${searched})`] : []
}
