import type { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { RecordOf } from '@/core/database/schema'
import type { EditedInfo, Transaction } from '@/core/types/transaction'

export type StoredTransaction = RecordOf<typeof TransactionsCollection>

/** A transaction of the device as screens read it, with its date in milliseconds. */
export type DeviceTransaction = Transaction & EditedInfo & { date: number }

export const tagNames = ({ tags }: StoredTransaction) => tags.map(({ tag }) => tag)

const shown = new WeakMap<StoredTransaction, DeviceTransaction>()

/** The same record gives the same object, so that a list draws only those rows again that have changed. */
export function toTransaction(stored: StoredTransaction): DeviceTransaction {
  const known = shown.get(stored)
  if (known) return known
  const transaction: DeviceTransaction = {
    _id: stored._id,
    amount: stored.amount,
    currency: stored.currency,
    description: stored.description,
    date: stored.date.getTime(),
    category: stored.category,
    tags: tagNames(stored),
    type: stored.type,
    userId: stored.userId,
    accountProfileId: stored.accountProfileId,
    isDeleted: stored.isDeleted,
    createdAt: stored.createdAt.getTime(),
  }
  shown.set(stored, transaction)
  return transaction
}

/** The device keeps the name of a tag as its id too. */
export const toStoredTags = (names: readonly string[]) =>
  names.map((name) => ({ tagId: name, tag: name }))
