import { TransactionEditHistoryCollection } from '@/core/database/collections/TransactionEditHistoryCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useObject, useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import type { EditDetail, Transaction } from '@/core/types/transaction'
import { parseStringToJson } from '@/core/utils/json'
import { toTransaction } from './storedTransaction'

/**
 * Returns a transaction on the device and its edit history, with the newest edit first. Re-renders when they change.
 */
export function useLocalTransaction(transactionId: string): Transaction | undefined {
  const stored = useObject(TransactionsCollection, transactionId)
  const edits = useRealmQuery(TransactionEditHistoryCollection)
  // Only the signed-in user can edit transactions on the device, so all edits have this name.
  const userProfileName = useAppSelector(getUserInfo)?.profile?.name || 'Trial'
  if (!stored) return undefined

  const editHistory = edits
    .filter((edit) => edit.transactionId === transactionId)
    .map(({ type, createdAt, editDetail }) => ({
      transactionId,
      type,
      createdAt: createdAt.getTime(),
      userProfileName,
      editDetail: parseStringToJson(editDetail) as EditDetail | null,
    }))
    .reverse()
  return { ...toTransaction(stored), editHistory }
}
