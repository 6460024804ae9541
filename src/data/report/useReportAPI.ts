import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { getSelectedProfileId } from '@/core/store/getSelectedProfileId'
import { getDefaultCurrency } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { store } from '@/core/store/store'
import type { WrappedReport } from '@/core/types/report'
import { LoggerService } from '@/core/utils/logger'
import * as device from './calculateLocalReport'

/**
 * Returns a function that calculates the report of a profile on the device. For profiles on the server, screens use
 * `useTransactionsReportAPI`, and the chat uses `useMutationGetReportTransactionsAPI`.
 */
export function useReportAPI() {
  const realm = useRealm()

  const getLedger = (): device.Ledger => ({
    userId: getUserInfo(store.getState())?._id ?? '',
    accountProfileId: getSelectedProfileId(),
    currency: getDefaultCurrency(store.getState())?.code,
    stored: realm.all(TransactionsCollection),
    storedRates: realm.all(ExchangeRateCollection),
  })

  return {
    /** Logs errors, and returns undefined if the report cannot be calculated. */
    async getTransactionsReportFromRealm(
      query: device.ReportQuery,
    ): Promise<WrappedReport | undefined> {
      try {
        return { transactionReport: device.calculateLocalReport(query, getLedger()) }
      } catch (error) {
        LoggerService({ funcName: 'useReportAPI.getTransactionsReportFromRealm', text: error })
        return undefined
      }
    },
  }
}
