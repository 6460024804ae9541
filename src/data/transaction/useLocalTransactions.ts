/*
 * Combines the caller's query with the signed-in user and the selected profile from the store,
 * finds the matching records, and lets `useTransactionSearch` narrow them by the search text.
 */
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { findTransactions } from './findTransactions'
import type { TransactionQuery } from './queryStoredTransactions'
import { useTransactionSearch } from './useTransactionSearch'

/** Returns the selected profile's transactions on the device that match a query. Re-renders when they change. */
export function useLocalTransactions(query: TransactionQuery) {
  const ledgerQuery = {
    ...query,
    userId: useAppSelector(getUserInfo)?._id ?? '',
    accountProfileId: String(useAppSelector(getSelectedAccountProfileId)),
  }
  const storedRates = useRealmQuery(ExchangeRateCollection)
  // The search text is blanked here, so this step applies all other criteria and its result does
  // not depend on what the user types. The full query goes to the search below.
  const found = findTransactions(
    { ...ledgerQuery, searchText: '' },
    useRealmQuery(TransactionsCollection),
    storedRates,
  )
  return useTransactionSearch(found, ledgerQuery, storedRates)
}
