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
export function toTransaction(storedTransaction: StoredTransaction): DeviceTransaction {
  const cached = transactions.get(storedTransaction)
  if (cached) return cached
  const transaction: DeviceTransaction = {
    _id: storedTransaction._id,
    amount: storedTransaction.amount,
    currency: storedTransaction.currency,
    description: storedTransaction.description,
    date: storedTransaction.date.getTime(),
    category: storedTransaction.category,
    tags: getTagNames(storedTransaction),
    type: storedTransaction.type,
    userId: storedTransaction.userId,
    accountProfileId: storedTransaction.accountProfileId,
    isDeleted: storedTransaction.isDeleted,
    createdAt: storedTransaction.createdAt.getTime(),
  }
  transactions.set(storedTransaction, transaction)
  return transaction
}

/** Converts tag names to the format of the database, which uses the name of a tag as its id. */
export const toStoredTags = (tagNames: readonly string[]) =>
  tagNames.map((name) => ({ tagId: name, tag: name }))
