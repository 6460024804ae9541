import { hasSameFieldValue, type TransactionVersion } from './findCorrectedFields'
import type { TransactionInput } from './serverTransaction'

type TagField = `tag ${string}`

/** The editable fields of a transaction. Each tag is a separate field, such as "tag food". */
export type TransactionFields = Omit<
  TransactionInput,
  'tags' | 'date' | 'accountProfileId' | 'isGroup'
> & { date?: TransactionVersion['date'] } & { [Tag in TagField]?: boolean }

export type TransactionField = keyof TransactionFields

const isTag = (field: string): field is TagField => field.startsWith('tag ')

/**
 * Converts a transaction to its editable fields. Leaves out `accountProfileId` and `isGroup`, which cannot be edited.
 */
export function toTransactionFields({
  tags,
  accountProfileId: _,
  isGroup: __,
  ...values
}: TransactionVersion): TransactionFields {
  const tagFields = tags?.flatMap((tag) => (tag ? [[`tag ${tag}`, true]] : []))
  return { ...values, ...Object.fromEntries(tagFields ?? []) }
}

/** Whether a field has the same value in two versions of a transaction. A missing tag counts as a removed one. */
export const isSameField = (
  field: TransactionField,
  firstVersion: TransactionFields,
  secondVersion: TransactionFields,
) =>
  isTag(field)
    ? (firstVersion[field] ?? false) === (secondVersion[field] ?? false)
    : hasSameFieldValue(
        field,
        firstVersion as TransactionVersion,
        secondVersion as TransactionVersion,
      )

/**
 * Converts edited fields to the server's input. The server replaces the whole list of tags, so the edited tags are
 * merged into `currentTags`.
 */
export function toUpdateInput(
  editedFields: TransactionFields,
  currentTags: TransactionVersion['tags'],
): TransactionInput {
  const entries = Object.entries(editedFields)
  const values = Object.fromEntries(entries.filter(([field]) => !isTag(field)))
  const edited = entries.flatMap(([field, isAdded]) =>
    isTag(field) ? [[field.slice('tag '.length), isAdded] as const] : [],
  )
  if (!edited.length) return values
  const removed = edited.flatMap(([tag, isAdded]) => (isAdded ? [] : tag))
  const added = edited.flatMap(([tag, isAdded]) => (isAdded ? tag : []))
  const kept = currentTags?.flatMap((tag) => (tag && !removed.includes(tag) ? tag : [])) ?? []
  return { ...values, tags: [...new Set([...kept, ...added])] }
}
