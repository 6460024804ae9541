import type { Language } from '../../src/core/constants/languages.ts'
import { tag as en } from '../../src/core/translation/en/tag.ts'
import { tag as vi } from '../../src/core/translation/vi/tag.ts'
import type { Account } from '../accounts/account.ts'
import { query } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { fold } from '../base/text.ts'
import { readableProfiles } from '../profiles/access.ts'
import { type Found, findTransactions, selectFrom } from './find.ts'

const TEXTS: Record<Language, typeof en> = { en, vi }

/** What everybody is offered, before and beside the tags of their own. */
const SUGGESTED = {
  INCOME: ['salary', 'bonus', 'depositInterest'],
  EXPENSE: ['foodAndBeverage', 'transportation', 'rentals', 'education', 'giftsAndDonations'],
} as const satisfies Record<string, readonly (keyof typeof en)[]>

/** The tags of one or more transactions, and how many have just these. */
interface TagList {
  tags: string
  count: number
}

/** Every tag of the transactions, the most used first. */
export function tagsByUse(found: readonly Found[]): string[] {
  const lists = selectFrom(
    found.flatMap(({ sources }) => sources),
    sql`tags, count(*) AS count, min(createdAt) AS first`,
    sql`AND tags <> '[]' GROUP BY tags`,
  )
  const uses = new Map<string, number>()
  for (const { tags, count } of query<TagList>(sql`${lists} ORDER BY first`)) {
    for (const tag of JSON.parse(tags)) uses.set(tag, (uses.get(tag) ?? 0) + count)
  }
  return [...uses].sort(([, one], [, other]) => other - one).map(([tag]) => tag)
}

const MOST = 20

interface Request {
  language: Language
  isIncome: boolean
  searchText: string
}

export function suggestTags(caller: Account, { language, isIncome, searchText }: Request) {
  const isOwn = sql`userId = ${caller._id} AND (type = 'INCOME') = ${Number(isIncome)}`
  const own = readableProfiles(caller).map((profile) =>
    findTransactions(caller, profile, {}, [isOwn]),
  )
  const offered = SUGGESTED[isIncome ? 'INCOME' : 'EXPENSE'].map((key) => TEXTS[language][key])
  return [...new Set([...tagsByUse(own), ...offered])]
    .filter((name) => fold(name).includes(fold(searchText.trim())))
    .slice(0, MOST)
}
