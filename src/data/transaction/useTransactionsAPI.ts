import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import { findTransactions } from './findTransactions'
import type { TransactionQuery } from './readLedger'
import * as device from './transactionsOnDevice'

/**
 * The transactions of a profile on the device. Those of the server's profiles have hooks of their own
 * in this folder, such as `useCreateTransactionAPI` and `useGetTransactionsAPI`. What a screen draws
 * comes from `useTransactionsRealm` and `useTransactionDetailRealm`, which follow the records.
 */
export function useTransactionsAPI() {
  const realm = useRealm()

  return {
    createTransactionRealm: (transaction: device.NewTransaction) =>
      device.createTransactionRealm(realm, transaction),

    updateTransactionRealm: (update: device.TransactionUpdate) =>
      device.updateTransactionRealm(realm, update),

    deleteTransactionRealm: (id: string) => device.deleteTransactionRealm(realm, id),

    getTransactionDetailRealm: (id: string) => device.getTransactionDetailRealm(realm, id),

    /** The signed-in person's transactions of the selected profile. */
    getTransactionRealm: (query: TransactionQuery) =>
      findTransactions(
        {
          ...query,
          userId: getUserInfo(store.getState())?._id ?? '',
          accountProfileId: selectedProfileId(),
        },
        realm.all(TransactionsCollection),
        realm.all(ExchangeRateCollection),
      ),
  }
}
