import { EXPENSE_CATEGORIES, type JarType } from '../../src/core/constants/categories.ts'
import { defineCollection } from '../base/collection.ts'
import { type Hundredths, sum } from '../base/money.ts'
import { convert } from '../currencies/rates.ts'
import type { Profile } from '../profiles/profile.ts'

export interface Jar {
  type: JarType
  /**
   * What is in it, by the currency in which it came. Only what is shown is converted: a profile whose
   * main currency changes, even to one in which all this is less than a hundredth, loses nothing.
   */
  money: Record<string, Hundredths>
  /** The part of every income that goes into this jar. */
  percent: number
  threshold: { amount: Hundredths; currency: string }
  /** Whether a fall below the threshold is worth a warning. */
  isReminded: boolean
}

/** The six jars of one profile, under the profile's id. */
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

export const jarsOf = (profile: Profile): Jar[] =>
  profile.past?.jars ?? jarSets.get(profile._id)?.jars ?? EMPTY_JARS

/** Money of several currencies in one; what has no exchange rate is left out. */
export const amountIn = (currency: string, money: Record<string, Hundredths>): Hundredths =>
  sum(Object.entries(money).map(([from, amount]) => convert(amount, from, currency) ?? 0))
