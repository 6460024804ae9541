import type { Extensions } from '../base/extensions.ts'
import { acceptGroups, pickLatest } from '../base/fieldTimes.ts'
import { readMoney, sum } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { readTags } from './input.ts'
import type { Transaction } from './transaction.ts'

type TransactionInput = Input<'TransactionInput'>

/** Each tag is there or not, by the latest press for that tag. */
function pickLatestTags(
  { _id, tags: present }: Transaction,
  given: NonNullable<TransactionInput['tags']>,
  extensions: Extensions,
) {
  const wanted = readTags(given)
  // A tag may be taken away that is not there yet: the request that adds it may still arrive.
  const edited = Object.keys(extensions.editTimes ?? {}).flatMap((group) =>
    group.startsWith('tag ') ? group.slice('tag '.length) : [],
  )
  const all = [...new Set([...present, ...wanted, ...edited])]
  const accepted = acceptGroups(
    _id,
    all.map((tag) => `tag ${tag}`),
    extensions,
  )
  return all.filter((tag) => (accepted.has(`tag ${tag}`) ? wanted : present).includes(tag))
}

/** Returns what an edit may set in a transaction. Values that somebody has set by a later press are left out. */
export function pickLatestValues(
  transaction: Transaction,
  { tags, accountProfileId: _, isGroup: __, ...given }: TransactionInput,
  extensions: Extensions,
): TransactionInput {
  const latest: TransactionInput = pickLatest('transaction', transaction._id, given, extensions)
  if (tags) latest.tags = pickLatestTags(transaction, tags, extensions)
  if (given.amount == null) return latest
  if (latest.amount == null) {
    // These shares belong to the amount that was left out.
    const { splitFor, budgets, ...others } = latest
    return others
  }
  // Shares that somebody has set later stay, unless they belong to another amount.
  const present = sum(transaction.splitFor.map(({ amount }) => amount))
  const isSplit = present === readMoney(latest.amount)
  return { ...latest, splitFor: isSplit ? latest.splitFor : given.splitFor }
}
