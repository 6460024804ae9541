import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { findTransactions } from './findTransactions'
import type { TransactionQuery } from './queryStoredTransactions'
import * as device from './transactionsOnDevice'

/**
 * Returns functions that read and change transactions on the device. Components that show transactions should use
 * `useLocalTransactions` or `useLocalTransaction`, which re-render after changes. For transactions on the server, there
 * are separate hooks such as `useCreateTransactionAPI`.
 */
export function useTransactionsAPI() {
  const realm = useRealm()

  return {
    createTransactionRealm: (transaction: device.NewTransaction) =>
      device.createTransactionRealm(realm, transaction),

    updateTransactionRealm: (update: device.LocalTransactionUpdate) =>
      device.updateTransactionRealm(realm, update),

    deleteTransactionRealm: (id: string) => device.deleteTransactionRealm(realm, id),

    getTransactionDetailRealm: (id: string) => device.getTransactionDetailRealm(realm, id),

    /** Returns the transactions in the selected profile that match a query. */
    getTransactionRealm: (query: TransactionQuery) =>
      findTransactions(
        {
          ...query,
          userId: getUserInfo(store.getState())?._id ?? '',
          accountProfileId: getSelectedProfileId(),
        },
        realm.all(TransactionsCollection),
        realm.all(ExchangeRateCollection),
      ),
  }
}
