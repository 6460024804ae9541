import { EXPENSE_CATEGORIES, type JarType } from '../../src/core/constants/categories.ts'
import { defineCollection } from '../base/collection.ts'
import { type Hundredths, sumHundredths } from '../base/money.ts'
import { convertAmount } from '../currencies/exchangeRates.ts'
import type { Profile } from '../profiles/profile.ts'
import type { Jar } from './jar.ts'

/** All jars of a profile. `_id` is the id of the profile. */
interface JarSet {
  _id: string
  jars: Jar[]
}

export const jarSets = defineCollection<JarSet, never>({
  name: 'jar_sets',
  indexes: [],
  audience: () => [],
})

export const DEFAULT_PERCENTS: Record<JarType, number> = {
  necessities: 55,
  play: 10,
  education: 10,
  'financial-freedom': 10,
  'long-term': 10,
  give: 5,
}

const EMPTY_JARS = EXPENSE_CATEGORIES.map(
  ({ key }): Jar => ({
    type: key,
    money: {},
    percent: DEFAULT_PERCENTS[key],
    threshold: { amount: 0, currency: 'USD' },
    isReminded: false,
  }),
)

export const getJars = (profile: Profile): Jar[] =>
  profile.past?.jars ?? jarSets.get(profile._id)?.jars ?? EMPTY_JARS

/**
 * Converts amounts in several currencies to one currency and adds them up. Skips currencies without an exchange rate.
 */
export const convertAndSumAmounts = (
  currency: string,
  amounts: Record<string, Hundredths>,
): Hundredths =>
  sumHundredths(
    Object.entries(amounts).map(([from, amount]) => convertAmount(amount, from, currency) ?? 0),
  )
