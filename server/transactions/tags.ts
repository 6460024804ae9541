import type { Language } from '../../src/core/constants/languages.ts'
import type { Account } from '../accounts/account.ts'
import { query } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { fold } from '../base/text.ts'
import { readableProfiles } from '../profiles/access.ts'
import { BUILT_IN_TAGS, withoutTranslations } from './builtInTags.ts'
import { searchFor } from './filter.ts'
import { type Found, findTransactions, selectFrom } from './find.ts'

/** What everybody is offered, before and beside the tags of their own. */
const SUGGESTED = {
  INCOME: ['salary', 'bonus', 'depositInterest'],
  EXPENSE: ['foodAndBeverage', 'transportation', 'rentals', 'education', 'giftsAndDonations'],
} as const satisfies Record<string, readonly (keyof (typeof BUILT_IN_TAGS)['en'])[]>

/** The tags of one or more transactions, and how many have just these. */
interface TagList {
  tags: string
  count: number
}

/** Every tag in the lists, the most used first. */
function byUse(lists: readonly TagList[]): string[] {
  const uses = new Map<string, number>()
  for (const { tags, count } of lists) {
    for (const tag of JSON.parse(tags)) uses.set(tag, (uses.get(tag) ?? 0) + count)
  }
  return [...uses].sort(([, one], [, other]) => other - one).map(([tag]) => tag)
}

/** Every tag of the transactions, the most used first. */
export function tagsByUse({ sources }: Found): string[] {
  const lists = selectFrom(
    sources,
    sql`tags, count(*) AS count, min(createdAt) AS first`,
    sql`AND tags <> '[]' GROUP BY tags`,
  )
  return withoutTranslations(byUse(query<TagList>(sql`${lists} ORDER BY first`)))
}

/** Of each profile: what somebody uses now is in these. */
const LATEST = 200

const latestLists = ({ sources }: Found) =>
  sources.flatMap((source) =>
    query<TagList>(
      sql`SELECT tags, 1 AS count FROM ${source} AND tags <> '[]' ORDER BY date DESC LIMIT ${LATEST}`,
    ),
  )

const MOST = 20

interface Request {
  language: Language
  isIncome: boolean
  searchText: string
}

export function suggestTags(caller: Account, { language, isIncome, searchText }: Request) {
  const isOwn = sql`userId = ${caller._id} AND (type = 'INCOME') = ${Number(isIncome)}`
  const conditions = [isOwn, ...searchFor(searchText)]
  const own = readableProfiles(caller).map((profile) =>
    findTransactions(caller, profile, {}, conditions),
  )
  const offered = SUGGESTED[isIncome ? 'INCOME' : 'EXPENSE'].map(
    (key) => BUILT_IN_TAGS[language][key],
  )
  const searched = fold(searchText.trim())
  // Only as many are looked at as it takes.
  const found = [...byUse(own.flatMap(latestLists)), ...offered]
    .values()
    .filter((name) => fold(name).includes(searched))
    .take(MOST)
  return withoutTranslations([...found])
}
