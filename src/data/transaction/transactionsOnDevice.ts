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
import { type StoredTransaction, tagNames, toStoredTags, toTransaction } from './storedTransaction'
import { tellOfDeletion } from './tellOfDeletion'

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
  /** The transaction as the person saw it: another tab may have tagged it since. */
  read?: Transaction | null
  /** The part that was edited, for the history; a change without it leaves no trace there. */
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

const DELETED = 'deleted'

/** Changes a transaction that is still there. Answers nothing after it has said why it could not. */
async function change(
  realm: Database,
  funcName: string,
  id: string,
  write: (before: StoredTransaction) => StoredTransaction | undefined,
) {
  const written = await writeRecords(realm, funcName, () => {
    const before = realm.get(TransactionsCollection, id)
    if (!before) throw new Error('No such transaction')
    return before.isDeleted ? DELETED : write(before)
  })
  if (written !== DELETED) return written
  tellOfDeletion()
  return undefined
}

/** Answers the record as it is now, or nothing after it has said what was in the way. */
export async function updateTransactionRealm(
  realm: Database,
  { id, changes: { tags, ...changes }, read, editTransactionType }: TransactionUpdate,
): Promise<Transaction | undefined> {
  const stored = await change(realm, 'update.transaction', id, (before) => {
    const present = tagNames(before)
    const after = realm.update(TransactionsCollection, id, {
      ...changes,
      tags: tags && toStoredTags(mergeTags([read?.tags ?? present], tags, present)),
    })
    if (after && editTransactionType) {
      const detail = getChangeOfTransaction(editTransactionType, before, after)
      addToHistory(realm, id, editTransactionType, detail)
    }
    return after
  })
  return stored && toTransaction(stored)
}

/** Takes a transaction out of every list; it can still be read. Answers whether the device has kept that. */
export async function deleteTransactionRealm(realm: Database, id: string): Promise<boolean> {
  const deleted = await change(realm, 'delete.transaction', id, () =>
    realm.update(TransactionsCollection, id, { isDeleted: true }),
  )
  return deleted !== undefined
}

/** Any transaction of the device, also a deleted one. */
export function getTransactionDetailRealm(realm: Database, id: string): Transaction | undefined {
  const stored = realm.get(TransactionsCollection, id)
  return stored && toTransaction(stored)
}
