import { EXPENSE_CATEGORIES, type JarType } from '../../src/core/constants/categories.ts'
import { defineCollection } from '../base/collection.ts'
import type { Cents } from '../base/money.ts'
import { convert } from '../currencies/rates.ts'

export interface Jar {
  type: JarType
  amount: Cents
  /** The part of every income that goes into this jar. */
  percent: number
  threshold: Cents
  /** Whether a fall below the threshold is worth a warning. */
  isReminded: boolean
}

/** The six jars of one profile, under the profile's id and in its main currency. */
export interface JarSet {
  _id: string
  currency: string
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

const emptyJars = () =>
  EXPENSE_CATEGORIES.map(
    ({ key }): Jar => ({
      type: key,
      amount: 0,
      percent: DEFAULT_PERCENTS[key],
      threshold: 0,
      isReminded: false,
    }),
  )

export const jarsOf = (profileId: string): JarSet =>
  jarSets.get(profileId) ?? { _id: profileId, currency: 'USD', jars: emptyJars() }

export function createJars(profileId: string, currency: string): void {
  jarSets.put({ _id: profileId, currency, jars: emptyJars() })
}

/** The jars follow the profile's main currency; its transactions keep their own. */
export function convertJars(profileId: string, currency: string): void {
  const set = jarsOf(profileId)
  const inCurrency = (amount: Cents) => convert(amount, set.currency, currency) ?? amount
  const jars = set.jars.map((jar) => ({
    ...jar,
    amount: inCurrency(jar.amount),
    threshold: inCurrency(jar.threshold),
  }))
  jarSets.put({ ...set, currency, jars })
}
