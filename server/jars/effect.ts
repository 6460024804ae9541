import type { JarType } from '../../src/core/constants/categories.ts'
import type { Cents } from '../base/money.ts'
import { convert } from '../currencies/rates.ts'
import type { Transaction } from '../transactions/transaction.ts'
import { type Jar, jarSets, jarsOf } from './jars.ts'

/** What a transaction puts into each jar, below zero what it takes out; a group's money is in none. */
export function effectOf(transaction: Transaction, currency: string): Map<string, Cents> {
  const { type, category, amount, budgets, isDeleted } = transaction
  if (isDeleted) return new Map()
  const inJars = (cents: Cents) => convert(cents, transaction.currency, currency) ?? 0
  if (type === 'EXPENSE') return new Map([[category, -inJars(amount)]])
  return new Map(budgets.map((share) => [share.type, inJars(share.amount)]))
}

/** Takes the old transaction's effect out of the jars and puts in the new one's; gives back the jars that fell too low. */
export function moveJars(before: Transaction | undefined, after: Transaction): Jar[] {
  const set = jarsOf(after.accountProfileId)
  const undone = before ? effectOf(before, set.currency) : new Map<JarType, Cents>()
  const done = effectOf(after, set.currency)
  const jars = set.jars.map((jar) => ({
    ...jar,
    amount: jar.amount - (undone.get(jar.type) ?? 0) + (done.get(jar.type) ?? 0),
  }))
  jarSets.put({ ...set, jars })
  return jars.filter((jar, index) => {
    const amountBefore = set.jars[index]?.amount ?? 0
    return jar.isReminded && amountBefore >= jar.threshold && jar.amount < jar.threshold
  })
}
