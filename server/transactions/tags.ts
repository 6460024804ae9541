import type { Language } from '../../src/core/constants/languages.ts'
import type { Account } from '../accounts/account.ts'
import { queryRows } from '../base/database.ts'
import { sql } from '../base/sql.ts'
import { toSearchText } from '../base/text.ts'
import { findReadableProfiles } from '../profiles/access.ts'
import { BUILT_IN_TAGS, removeTranslatedDuplicates } from './builtInTags.ts'
import { createSearchConditions } from './filterConditions.ts'
import {
  createSelectQuery,
  selectTransactions,
  type TransactionSelection,
} from './selectTransactions.ts'

/** The built-in tags that are suggested in addition to the user's own tags. */
const SUGGESTED = {
  INCOME: ['salary', 'bonus', 'depositInterest'],
  EXPENSE: ['foodAndBeverage', 'transportation', 'rentals', 'education', 'giftsAndDonations'],
} as const satisfies Record<string, readonly (keyof (typeof BUILT_IN_TAGS)['en'])[]>

/** A combination of tags, as JSON, and the number of transactions with exactly these tags. */
interface TagList {
  tags: string
  count: number
}

/** Returns each tag once, the most frequently used first. */
function sortByUse(lists: readonly TagList[]): string[] {
  const uses = new Map<string, number>()
  for (const { tags, count } of lists) {
    for (const tag of JSON.parse(tags)) uses.set(tag, (uses.get(tag) ?? 0) + count)
  }
  return [...uses].sort(([, one], [, other]) => other - one).map(([tag]) => tag)
}

/** Returns all tags of the selected transactions, the most frequently used first. */
export function listTagsByUse({ sources }: TransactionSelection): string[] {
  const lists = createSelectQuery(
    sources,
    sql`tags, count(*) AS count, min(createdAt) AS first`,
    sql`AND tags <> '[]' GROUP BY tags`,
  )
  return removeTranslatedDuplicates(sortByUse(queryRows<TagList>(sql`${lists} ORDER BY first`)))
}

/** Suggests only the tags of this many recent transactions in each profile. */
const MAX_RECENT = 200

const readRecentTags = ({ sources }: TransactionSelection) =>
  sources.flatMap((source) =>
    queryRows<TagList>(
      sql`SELECT tags, 1 AS count FROM ${source} AND tags <> '[]' ORDER BY date DESC LIMIT ${MAX_RECENT}`,
    ),
  )

const MAX_SUGGESTIONS = 20

interface SuggestionRequest {
  language: Language
  isIncome: boolean
  searchText: string
}

export function suggestTags(
  caller: Account,
  { language, isIncome, searchText }: SuggestionRequest,
) {
  const isOwn = sql`userId = ${caller._id} AND (type = 'INCOME') = ${Number(isIncome)}`
  const conditions = [isOwn, ...createSearchConditions(searchText)]
  const own = findReadableProfiles(caller).map((profile) =>
    selectTransactions(caller, profile, {}, conditions),
  )
  const offered = SUGGESTED[isIncome ? 'INCOME' : 'EXPENSE'].map(
    (key) => BUILT_IN_TAGS[language][key],
  )
  const searched = toSearchText(searchText.trim())
  // The iterator is lazy, so the search stops when there are enough suggestions.
  const found = [...sortByUse(own.flatMap(readRecentTags)), ...offered]
    .values()
    .filter((name) => toSearchText(name).includes(searched))
    .take(MAX_SUGGESTIONS)
  return removeTranslatedDuplicates([...found])
}
