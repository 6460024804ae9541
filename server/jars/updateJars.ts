import { acceptLatestEdits } from '../base/fieldTimes.ts'
import type { Hundredths } from '../base/money.ts'
import type { Profile } from '../profiles/profile.ts'
import type { Transaction } from '../transactions/transaction.ts'
import type { Jar } from './jar.ts'
import { convertAndSumAmounts, getJars, jarSets } from './jars.ts'

/** Returns the amount that a transaction adds to a jar. It is negative for expenses. */
function getAddedAmount(
  { type: jar }: Jar,
  { type, category, amount, budgets, isDeleted }: Transaction,
) {
  if (isDeleted) return 0
  if (type === 'EXPENSE') return jar === category ? -amount : 0
  return budgets.find((share) => share.type === jar)?.amount ?? 0
}

function addMoney(jar: Jar, amount: Hundredths, currency: string): Jar {
  if (amount === 0) return jar
  return { ...jar, money: { ...jar.money, [currency]: (jar.money[currency] ?? 0) + amount } }
}

/** Returns the jar as if the transaction had never been recorded. */
export const removeTransactionFromJar = (transaction: Transaction, jar: Jar): Jar =>
  addMoney(jar, -getAddedAmount(jar, transaction), transaction.currency)

const isLow = ({ money, threshold, isReminded }: Jar) =>
  isReminded && convertAndSumAmounts(threshold.currency, money) < threshold.amount

/**
 * Updates the jars after a transaction was created, edited or deleted.
 * Returns the jars that have fallen below their threshold.
 */
export function updateJars(
  profile: Profile,
  before: Transaction | undefined,
  after: Transaction,
): Jar[] {
  const old = getJars(profile)
  const jars = old.map((jar) =>
    addMoney(
      before ? removeTransactionFromJar(before, jar) : jar,
      getAddedAmount(jar, after),
      after.currency,
    ),
  )
  jarSets.put({ _id: profile._id, jars })
  // Store the time of this change. Otherwise, a delayed request could overwrite the amounts and undo the transaction.
  const changed = jars.filter(({ money }, index) =>
    Object.entries(money).some(
      ([currency, amount]) => amount !== (old[index]?.money[currency] ?? 0),
    ),
  )
  acceptLatestEdits(
    profile._id,
    changed.map(({ type }) => `${type} amount`),
    {},
  )
  return jars.filter((jar, index) => isLow(jar) && !isLow(old[index] ?? jar))
}
