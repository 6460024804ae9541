import type { Extensions } from '../base/extensions.ts'
import { acceptLatestEdits, pickLatestFields } from '../base/fieldTimes.ts'
import { parseMoney, sumHundredths } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { parseTags } from './applyTransactionInput.ts'
import type { Transaction } from './transaction.ts'

type TransactionInput = Input<'TransactionInput'>

/** Returns the tags after an edit. For each tag, the latest edit of that tag decides whether it is there. */
function pickLatestTags(
  { _id, tags: current }: Transaction,
  inputTags: NonNullable<TransactionInput['tags']>,
  extensions: Extensions,
) {
  const wanted = parseTags(inputTags)
  // The edit may remove a tag whose own request has not arrived yet. Storing its time keeps the tag away.
  const edited = Object.keys(extensions.editTimes ?? {}).flatMap((group) =>
    group.startsWith('tag ') ? group.slice('tag '.length) : [],
  )
  const all = [...new Set([...current, ...wanted, ...edited])]
  const accepted = acceptLatestEdits(
    _id,
    all.map((tag) => `tag ${tag}`),
    extensions,
  )
  return all.filter((tag) => (accepted.has(`tag ${tag}`) ? wanted : current).includes(tag))
}

/** Returns the values that an edit may set in a transaction, without those that have a later edit. */
export function pickLatestTransactionFields(
  transaction: Transaction,
  { tags, accountProfileId: _, isGroup: __, ...editedFields }: TransactionInput,
  extensions: Extensions,
): TransactionInput {
  const latest: TransactionInput = pickLatestFields(
    'transaction',
    transaction._id,
    editedFields,
    extensions,
  )
  if (tags) latest.tags = pickLatestTags(transaction, tags, extensions)
  if (editedFields.amount == null) return latest
  if (latest.amount == null) {
    // The shares belong to the amount that was left out.
    const { splitFor, budgets, ...others } = latest
    return others
  }
  // Shares from a later edit stay, unless they belong to another amount.
  const current = sumHundredths(transaction.splitFor.map(({ amount }) => amount))
  const isSplit = current === parseMoney(latest.amount)
  return { ...latest, splitFor: isSplit ? latest.splitFor : editedFields.splitFor }
}
