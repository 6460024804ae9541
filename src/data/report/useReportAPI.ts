import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { WrappedReport } from '@/core/types/report'
import { LoggerService } from '@/core/utils/logger'
import * as device from './reportOnDevice'

/**
 * The report of the selected profile on the device. For the server's profiles there are
 * `useTransactionsReportAPI`, for a screen, and `useMutationGetReportTransactionsAPI`, for the chat.
 */
export function useReportAPI() {
  const realm = useRealm()

  const readLedger = (): device.Ledger => ({
    userId: getUserInfo(store.getState())?._id ?? '',
    accountProfileId: selectedProfileId(),
    currency: getDefaultCurrency(store.getState())?.code,
    stored: realm.all(TransactionsCollection),
    storedRates: realm.all(ExchangeRateCollection),
  })

  return {
    /** Nothing after a failure, which has been logged. */
    async getTransactionsReportFromRealm(
      query: device.ReportQuery,
    ): Promise<WrappedReport | undefined> {
      try {
        return { transactionReport: device.readReport(query, readLedger()) }
      } catch (error) {
        LoggerService({ funcName: 'useReportAPI.getTransactionsReportFromRealm', text: error })
        return undefined
      }
    },
  }
}
