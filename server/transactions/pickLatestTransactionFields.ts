import type { Extensions } from '../base/extensions.ts'
import { acceptLatestEdits, pickLatestFields } from '../base/fieldTimes.ts'
import { parseMoney, sumHundredths } from '../base/money.ts'
import type { Input } from '../base/schemaTypes.ts'
import { parseTags } from './applyTransactionInput.ts'
import type { Transaction } from './transaction.ts'

type TransactionInput = Input<'TransactionInput'>

/**
 * Merges the tags of an edit with the stored ones. If two edits add and remove the same tag, the later edit
 * wins.
 */
function pickLatestTags(
  { _id, tags: current }: Transaction,
  inputTags: NonNullable<TransactionInput['tags']>,
  extensions: Extensions,
) {
  const wanted = parseTags(inputTags)
  // The request that adds a tag can arrive after the one that removes it. Store the time of the removal, so
  // that the tag does not come back.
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

/** Returns the fields of an edit that may be stored. Skips fields that were changed by a later edit. */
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
  // Without a new amount, `applyTransactionInput` refuses shares that do not add up to the current one.
  if (latest.amount == null) return latest
  // Keep shares from a later edit if they add up to the new amount.
  const shares = [...transaction.splitFor, ...transaction.budgets]
  if (sumHundredths(shares.map(({ amount }) => amount)) === parseMoney(latest.amount)) return latest
  return { ...latest, splitFor: editedFields.splitFor, budgets: editedFields.budgets }
}
