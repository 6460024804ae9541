import { showToast } from '@/components/ToastMessage/showToast'
import DeviceScale from '@/core/constants/deviceScale'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { LabelKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { findTransactions } from './findTransactions'
import type { TransactionQuery } from './readLedger'
import * as device from './transactionsOnDevice'

const announce = (text: LabelKey) =>
  showToast({ type: 'success', text1: TranslateService.translate(text) })

/**
 * The transactions of a profile on the device. Those of the server's profiles have hooks of their own
 * in this folder, such as `useCreateTransactionAPI` and `useGetTransactionsAPI`. What a screen draws
 * comes from `useTransactionsRealm` and `useTransactionDetailRealm`, which follow the records.
 */
export function useTransactionsAPI() {
  const realm = useRealm()
  const { goBackAfterTimeOut } = useCommonFunction()

  return {
    /** Outside the chat it also says that it has worked, and leaves the form. */
    async createTransactionRealm(transaction: device.NewTransaction, isFromChat = false) {
      const created = await device.createTransactionRealm(realm, transaction)
      if (created && !isFromChat) {
        announce('toast.addTransactionSuccess')
        goBackAfterTimeOut(500)
      }
      return created
    },

    /** Outside the chat it also says that it has worked, and leaves the form: a tablet's is a dialog. */
    async updateTransactionRealm({
      isChat = false,
      ...update
    }: device.TransactionUpdate & { isChat?: boolean }) {
      const updated = await device.updateTransactionRealm(realm, update)
      if (updated && !isChat) {
        announce('toast.transactionUpdatedSuccess')
        if (!DeviceScale.isTablet()) goBackAfterTimeOut(500)
      }
      return updated
    },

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
