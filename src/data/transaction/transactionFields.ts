import { isSame, type Said } from './changedFields'
import type { TransactionInput } from './serverTransaction'

type TagField = `tag ${string}`

/** The fields of a transaction as they are edited: each tag is a field of its own, such as "tag food". */
export type TransactionFields = Omit<
  TransactionInput,
  'tags' | 'date' | 'accountProfileId' | 'isGroup'
> & { date?: Said['date'] } & { [Tag in TagField]?: boolean }

export type TransactionField = keyof TransactionFields

const isTag = (field: string): field is TagField => field.startsWith('tag ')

/** Returns the fields of a transaction. Those that say where it is are left out: no edit changes them. */
export function toFields({
  tags,
  accountProfileId: _,
  isGroup: __,
  ...values
}: Said): TransactionFields {
  const tagFields = tags?.flatMap((tag) => (tag ? [[`tag ${tag}`, true]] : []))
  return { ...values, ...Object.fromEntries(tagFields ?? []) }
}

/** Whether two versions of a transaction have the same value in a field. A tag that is not named is not there. */
export const isSameField = (
  field: TransactionField,
  one: TransactionFields,
  other: TransactionFields,
) =>
  isTag(field)
    ? (one[field] ?? false) === (other[field] ?? false)
    : isSame(field, one as Said, other as Said)

/** Returns the fields as the server takes them. It takes all tags at once, so edited ones are applied to the `present` tags. */
export function toInput(fields: TransactionFields, present: Said['tags']): TransactionInput {
  const entries = Object.entries(fields)
  const values = Object.fromEntries(entries.filter(([field]) => !isTag(field)))
  const edited = entries.flatMap(([field, isThere]) =>
    isTag(field) ? [[field.slice('tag '.length), isThere] as const] : [],
  )
  if (!edited.length) return values
  const removed = edited.flatMap(([tag, isThere]) => (isThere ? [] : tag))
  const added = edited.flatMap(([tag, isThere]) => (isThere ? tag : []))
  const kept = present?.flatMap((tag) => (tag && !removed.includes(tag) ? tag : [])) ?? []
  return { ...values, tags: [...new Set([...kept, ...added])] }
}
