/*
 * Reads the transactions of the selected profile from the device and re-renders when the stored
 * data changes. The user and profile come from the store, the records from two live queries, and
 * `findTransactions` filters them on each render.
 */
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { findTransactions } from './findTransactions'
import type { TransactionQuery } from './searchLedger'

/** The selected profile's transactions on the device. The screen follows every change of them. */
export function useTransactionsRealm(query: TransactionQuery) {
  const userId = useAppSelector(getUserInfo)?._id ?? ''
  const accountProfileId = String(useAppSelector(getSelectedAccountProfileId))
  // The two ids come after the spread, so they replace any that the caller's query contains.
  return findTransactions(
    { ...query, userId, accountProfileId },
    useRealmQuery(TransactionsCollection),
    useRealmQuery(ExchangeRateCollection),
  )
}
