import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import type { EditTransactionType } from '@/core/navigation/routeParams'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { EditDetail, EditedInfo, Transaction, TransactionType } from '@/core/types/transaction'
import { writeRecords } from '@/data/shared/writeRecords'
import { getChangeOfTransaction } from './getChangeOfTransaction'
import { mergeTags } from './mergeTags'
import { showDeletedToast } from './showDeletedToast'
import {
  getTagNames,
  type StoredTransaction,
  toStoredTags,
  toTransaction,
} from './storedTransaction'

/** The editable values of a transaction on the device. */
export interface TransactionValues extends Omit<EditedInfo, 'date'> {
  type: TransactionType
  date: Date | string | number
  category: string
  /** Tag names. */
  tags: readonly string[]
}

export interface NewTransaction extends TransactionValues {
  /**
   * Set this id if the transaction may be recorded again after a restart. A second transaction with the same id is not
   * created.
   */
  _id?: string
  userId: string
  accountProfileId: string
}

export interface LocalTransactionUpdate {
  id: string
  changes: Partial<TransactionValues>
  /**
   * The transaction before the user edited it. It is needed to merge the tags, which may have changed in another
   * browser tab.
   */
  read?: Transaction | null
  /** Which fields the history shows as edited. If missing, the edit does not appear in the history. */
  editTransactionType?: EditTransactionType | ''
}

function addToHistory(
  realm: Database,
  transactionId: string,
  type: string,
  detail: EditDetail | null,
) {
  realm.create(
    TransactionEditHistoryCollection,
    TransactionEditHistoryCollection.generate({
      transactionId,
      type,
      userId: getUserInfo(store.getState())?._id ?? '',
      editDetail: JSON.stringify(detail),
    }),
  )
}

/**
 * Records a transaction, or returns the existing one with the same id. If that fails, shows an error message and
 * returns undefined.
 */
export async function createTransactionRealm(
  realm: Database,
  { tags, ...transaction }: NewTransaction,
): Promise<Transaction | undefined> {
  const stored = await writeRecords(realm, 'create.transaction', () => {
    const { _id } = transaction
    // If the transaction was deleted in the meantime, recording it again restores it.
    const existing = _id && realm.update(TransactionsCollection, _id, { isDeleted: false })
    if (existing) return existing
    const created = realm.create(
      TransactionsCollection,
      TransactionsCollection.generate({ ...transaction, tags: toStoredTags(tags) }),
    )
    addToHistory(realm, created._id, 'new', null)
    return created
  })
  return stored && toTransaction(stored)
}

const DELETED = 'deleted'

/** Changes a transaction. If it was deleted or cannot be saved, tells the user and returns undefined. */
async function changeExisting(
  realm: Database,
  funcName: string,
  id: string,
  write: (before: StoredTransaction) => StoredTransaction | undefined,
) {
  const result = await writeRecords(realm, funcName, () => {
    const before = realm.get(TransactionsCollection, id)
    if (!before) throw new Error('No such transaction')
    return before.isDeleted ? DELETED : write(before)
  })
  if (result !== DELETED) return result
  showDeletedToast()
  return undefined
}

/** Updates a transaction and returns it. If that fails, tells the user why and returns undefined. */
export async function updateTransactionRealm(
  realm: Database,
  {
    id,
    changes: { tags, ...changes },
    read: previousVersion,
    editTransactionType,
  }: LocalTransactionUpdate,
): Promise<Transaction | undefined> {
  const stored = await changeExisting(realm, 'update.transaction', id, (before) => {
    const currentTags = getTagNames(before)
    const after = realm.update(TransactionsCollection, id, {
      ...changes,
      tags:
        tags && toStoredTags(mergeTags([previousVersion?.tags ?? currentTags], tags, currentTags)),
    })
    if (after && editTransactionType) {
      const detail = getChangeOfTransaction(editTransactionType, before, after)
      addToHistory(realm, id, editTransactionType, detail)
    }
    return after
  })
  return stored && toTransaction(stored)
}

/** Marks a transaction as deleted, which hides it from lists. Returns whether the change was saved. */
export async function deleteTransactionRealm(
  realm: Database,
  transactionId: string,
): Promise<boolean> {
  const deleted = await changeExisting(realm, 'delete.transaction', transactionId, () =>
    realm.update(TransactionsCollection, transactionId, { isDeleted: true }),
  )
  return deleted !== undefined
}

/** Returns a transaction on the device by its id, even if it was deleted. */
export function getTransactionDetailRealm(
  realm: Database,
  transactionId: string,
): Transaction | undefined {
  const stored = realm.get(TransactionsCollection, transactionId)
  return stored && toTransaction(stored)
}
