/*
 * Joins a stored transaction with its entries from the edit history collection. Both are read
 * through hooks, so a change to either one renders the screen again.
 */
import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useObject, useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import type { EditDetail, Transaction } from '@/core/types/transaction'
import { parseStringToJson } from '@/core/utils/json'
import { toTransaction } from './storedTransaction'

/** A transaction of the device with its history, newest first. The screen follows every change of it. */
export function useTransactionDetailRealm(id: string): Transaction | undefined {
  const stored = useObject(TransactionsCollection, id)
  const edits = useRealmQuery(TransactionEditHistoryCollection)
  // Only one person ever writes on a device.
  const userProfileName = useAppSelector(getUserInfo)?.profile?.name || 'Trial'
  // This return has to stay below the hooks, since React needs them to run in the same order on
  // every render.
  if (!stored) return undefined

  // `reverse` gives newest first only because the collection lists older edits first. It acts on
  // the new array from `map`, so `edits` keeps its order.
  const editHistory = edits
    .filter(({ transactionId }) => transactionId === id)
    .map(({ transactionId, type, createdAt, editDetail }) => ({
      transactionId,
      type,
      createdAt: createdAt.getTime(),
      userProfileName,
      editDetail: parseStringToJson(editDetail) as EditDetail | null,
    }))
    .reverse()
  return { ...toTransaction(stored), editHistory }
}
