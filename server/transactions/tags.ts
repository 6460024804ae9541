import type { Language } from '../../src/core/constants/languages.ts'
import { tag as en } from '../../src/core/translation/en/tag.ts'
import { tag as vi } from '../../src/core/translation/vi/tag.ts'
import type { Account } from '../accounts/account.ts'
import { fold } from '../base/text.ts'
import { readableProfiles } from '../profiles/access.ts'
import { transactionIn } from './editHistory.ts'
import { type Transaction, transactions } from './transaction.ts'

const TEXTS: Record<Language, typeof en> = { en, vi }

/** What everybody is offered, before and beside the tags of their own. */
const SUGGESTED = {
  INCOME: ['salary', 'bonus', 'depositInterest'],
  EXPENSE: ['foodAndBeverage', 'transportation', 'rentals', 'education', 'giftsAndDonations'],
} as const satisfies Record<string, readonly (keyof typeof en)[]>

/** Every tag of the transactions, the most used first. */
export function tagsByUse(rows: readonly Transaction[]): string[] {
  const uses = new Map<string, number>()
  for (const tag of rows.flatMap((row) => row.tags)) uses.set(tag, (uses.get(tag) ?? 0) + 1)
  return [...uses].sort(([, one], [, other]) => other - one).map(([tag]) => tag)
}

const MOST = 20

interface Request {
  language: Language
  isIncome: boolean
  searchText: string
}

export function suggestTags(caller: Account, { language, isIncome, searchText }: Request) {
  const profiles = new Map(readableProfiles(caller).map((profile) => [profile._id, profile]))
  const own = transactions
    .find({ userId: caller._id })
    .map((row) => transactionIn(profiles.get(row.accountProfileId), row))
    .filter((row) => !row.isDeleted && (row.type === 'INCOME') === isIncome)
  const offered = SUGGESTED[isIncome ? 'INCOME' : 'EXPENSE'].map((key) => TEXTS[language][key])
  return [...new Set([...tagsByUse(own), ...offered])]
    .filter((name) => fold(name).includes(fold(searchText.trim())))
    .slice(0, MOST)
}
