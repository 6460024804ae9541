import type { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { RecordOf } from '@/core/database/schema'
import type { EditedInfo, Transaction } from '@/core/types/transaction'

export type StoredTransaction = RecordOf<typeof TransactionsCollection>

/** A transaction on the device in the format that screens use. Its date is a timestamp in milliseconds. */
export type DeviceTransaction = Transaction & EditedInfo & { date: number }

export const getTagNames = ({ tags }: StoredTransaction) => tags.map(({ tag }) => tag)

const transactions = new WeakMap<StoredTransaction, DeviceTransaction>()

/**
 * Converts a stored transaction for screens. Returns the same object for the same record, so that lists re-render only
 * changed rows.
 */
export function toTransaction(stored: StoredTransaction): DeviceTransaction {
  const cached = transactions.get(stored)
  if (cached) return cached
  const transaction: DeviceTransaction = {
    _id: stored._id,
    amount: stored.amount,
    currency: stored.currency,
    description: stored.description,
    date: stored.date.getTime(),
    category: stored.category,
    tags: getTagNames(stored),
    type: stored.type,
    userId: stored.userId,
    accountProfileId: stored.accountProfileId,
    isDeleted: stored.isDeleted,
    createdAt: stored.createdAt.getTime(),
  }
  transactions.set(stored, transaction)
  return transaction
}

/** Converts tag names to the format of the database, which uses the name of a tag as its id. */
export const toStoredTags = (names: readonly string[]) =>
  names.map((name) => ({ tagId: name, tag: name }))
