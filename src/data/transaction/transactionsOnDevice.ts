import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import type { Database } from '@/core/database/Database'
import type { GivenOf } from '@/core/database/schema'
import type { EditTransactionType } from '@/core/navigation/routeParams'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { EditDetail, EditedInfo, Transaction, TransactionType } from '@/core/types/transaction'
import { writeRecords } from '@/data/shared/writeRecords'
import { getChangeOfTransaction } from './getChangeOfTransaction'
import { toStoredTags, toTransaction } from './storedTransaction'

/** What can be changed in a transaction of the device. */
export interface TransactionValues extends Omit<EditedInfo, 'date'> {
  type: TransactionType
  date: Date | string | number
  category: string
  /** Their names. */
  tags: readonly string[]
}

export interface NewTransaction extends TransactionValues {
  /** Of what may be recorded again after the app was closed: it is kept once. */
  _id?: string
  userId: string
  accountProfileId: string
}

export interface TransactionUpdate {
  id: string
  changes: Partial<TransactionValues>
  /** The part that was edited, for the history; a change without it leaves no trace there. */
  editTransactionType?: EditTransactionType | ''
}

type StoredChanges = Partial<GivenOf<typeof TransactionsCollection.schema>>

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

/** Answers the record, new or kept before, or nothing after it has said that the device could not keep it. */
export async function createTransactionRealm(
  realm: Database,
  { tags, ...transaction }: NewTransaction,
): Promise<Transaction | undefined> {
  const stored = await writeRecords(realm, 'create.transaction', () => {
    const { _id } = transaction
    // Deleted in the meantime, it is wanted again.
    const known = _id && realm.update(TransactionsCollection, _id, { isDeleted: false })
    if (known) return known
    const created = realm.create(
      TransactionsCollection,
      TransactionsCollection.generate({ ...transaction, tags: toStoredTags(tags) }),
    )
    addToHistory(realm, created._id, 'new', null)
    return created
  })
  return stored && toTransaction(stored)
}

function change(realm: Database, id: string, changes: StoredChanges) {
  const before = realm.get(TransactionsCollection, id)
  const after = realm.update(TransactionsCollection, id, changes)
  if (!before || !after) throw new Error('No such transaction')
  return { before, after }
}

/** Answers the record as it is now, or nothing after it has reported the failure. */
export async function updateTransactionRealm(
  realm: Database,
  { id, changes: { tags, ...changes }, editTransactionType }: TransactionUpdate,
): Promise<Transaction | undefined> {
  const stored = await writeRecords(realm, 'update.transaction', () => {
    const { before, after } = change(realm, id, { ...changes, tags: tags && toStoredTags(tags) })
    if (editTransactionType) {
      const detail = getChangeOfTransaction(editTransactionType, before, after)
      addToHistory(realm, id, editTransactionType, detail)
    }
    return after
  })
  return stored && toTransaction(stored)
}

/** Takes a transaction out of every list; it can still be read. Answers whether the device has kept that. */
export async function deleteTransactionRealm(realm: Database, id: string): Promise<boolean> {
  const deleted = await writeRecords(realm, 'delete.transaction', () =>
    change(realm, id, { isDeleted: true }),
  )
  return deleted !== undefined
}

/** Any transaction of the device, also a deleted one. */
export function getTransactionDetailRealm(realm: Database, id: string): Transaction | undefined {
  const stored = realm.get(TransactionsCollection, id)
  return stored && toTransaction(stored)
}
