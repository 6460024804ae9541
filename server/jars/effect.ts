import { isDeepStrictEqual } from 'node:util'
import { acceptGroups } from '../base/fieldTimes.ts'
import type { Hundredths } from '../base/money.ts'
import type { Profile } from '../profiles/profile.ts'
import type { Transaction } from '../transactions/transaction.ts'
import type { Jar } from './jar.ts'
import { amountIn, jarSets, jarsOf } from './jars.ts'

/** What a transaction puts into the jar, below zero what it takes out. */
function effectOn({ type: jar }: Jar, { type, category, amount, budgets, isDeleted }: Transaction) {
  if (isDeleted) return 0
  if (type === 'EXPENSE') return jar === category ? -amount : 0
  return budgets.find((share) => share.type === jar)?.amount ?? 0
}

function add(jar: Jar, amount: Hundredths, currency: string): Jar {
  if (amount === 0) return jar
  return { ...jar, money: { ...jar.money, [currency]: (jar.money[currency] ?? 0) + amount } }
}

/** The jar as it would be if the transaction had never been. */
export const without = (transaction: Transaction, jar: Jar): Jar =>
  add(jar, -effectOn(jar, transaction), transaction.currency)

const isLow = ({ money, threshold, isReminded }: Jar) =>
  isReminded && amountIn(threshold.currency, money) < threshold.amount

/** Takes the old transaction's effect out of the jars and puts in the new one's; gives back the jars that fell too low. */
export function moveJars(
  profile: Profile,
  before: Transaction | undefined,
  after: Transaction,
): Jar[] {
  const old = jarsOf(profile)
  const jars = old.map((jar) =>
    add(before ? without(before, jar) : jar, effectOn(jar, after), after.currency),
  )
  jarSets.put({ _id: profile._id, jars })
  // A user who set the amount of a jar before this has not seen the transaction: such a request must not undo it.
  const moved = jars.filter(({ money }, index) => !isDeepStrictEqual(money, old[index]?.money))
  acceptGroups(
    profile._id,
    moved.map(({ type }) => `${type} amount`),
    {},
  )
  return jars.filter((jar, index) => isLow(jar) && !isLow(old[index] ?? jar))
}
