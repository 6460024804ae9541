import { useIsFocused } from '@react-navigation/native'
import { useQuery } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useState } from 'react'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealmQuery } from '@/core/database/RealmProvider'
import { isMotionReduced } from '@/core/platform/reducedMotion'
import { useIsOnline } from '@/core/server/useIsOnline'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import { getChatModalStatus } from '@/core/store/selectors/chat'
import { CHAT_MODAL_STATUS } from '@/core/store/slices/chat'
import { getTimeZoneOffset } from '@/core/utils/date'
import { useTrailingDebounce } from '@/core/utils/useTrailingDebounce'
import { useServerChangeListener } from '@/data/dashboard/useServerChangeListener'
import type { ReportVariables } from '@/data/report/requestReport'
import { useReportAPI } from '@/data/report/useReportAPI'
import { useTransactionsReportAPI } from '@/data/report/useTransactionsReportAPI'
import { toServerFilter } from '@/data/transaction/toServerFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/** Debounce delay in milliseconds, because several events can request the report at once. */
const SERVER_DELAY = 100

/** Debounce delay in milliseconds, so that the user can finish changing the filters. */
const LOCAL_DELAY = isMotionReduced ? 0 : 1500

/** Returns the variables of the server request. For a local report, they are only the query key. */
function useReportRequest(view: TransactionView): ReportVariables {
  const profile = useAppSelector(getSelectedAccountProfile)
  const currency = useAppSelector(getDefaultCurrency)?.code ?? ''
  return {
    params: {
      isGroup: profile?.profileType === 'GROUP',
      filter: { ...toServerFilter(view, profile), showDeletedTransaction: false },
      currency,
      utcOffset: getTimeZoneOffset(),
    },
  }
}

function useLocalReport(view: TransactionView, requestKey: string) {
  const { getTransactionsReportFromRealm } = useReportAPI()
  const { expenseTypes, incomeTypes, tags, dateRange } = view

  return useQuery({
    queryKey: ['report on device', requestKey],
    async queryFn() {
      const { key, startDate: from, endDate: to } = dateRange
      const fromTo = { key, from, to }
      const report = await getTransactionsReportFromRealm({
        expenseTypes,
        incomeTypes,
        tags,
        fromTo,
      })
      if (!report) throw new Error('The records of the device could not be added up')
      return report
    },
    enabled: false,
    gcTime: 0,
    retry: false,
  })
}

/**
 * Loads the selected profile's report and keeps it up to date. Reloads it when a filter or a
 * transaction changes, when the user returns to the screen, and when the device is online again.
 */
export function useProfileReport(view: TransactionView, pinPageId: string) {
  const { isPaidRole } = useRole()
  const isFocused = useIsFocused()
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  const isOnline = useIsOnline()
  const transactions = useRealmQuery(TransactionsCollection)
  const rates = useRealmQuery(ExchangeRateCollection)

  const request = useReportRequest(view)
  const requestKey = JSON.stringify(request)
  const serverQuery = useTransactionsReportAPI(request)
  const localQuery = useLocalReport(view, requestKey)
  const { data, isError, refetch } = isPaidRole ? serverQuery : localQuery

  const reload = useTrailingDebounce(refetch, isPaidRole ? SERVER_DELAY : LOCAL_DELAY)
  const reloadIfShown = useEffectEvent(() => {
    if (isFocused) reload()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them requires a new report
  useEffect(reloadIfShown, [isFocused, requestKey, pinPageId])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the local report is calculated from them
  useEffect(() => {
    if (!isPaidRole) reloadIfShown()
  }, [isPaidRole, transactions, rates])
  useEffect(() => {
    if (isChatClosed && isOnline) reloadIfShown()
  }, [isChatClosed, isOnline])
  useServerChangeListener(reload, serverQuery)

  // Show the previous report until the new one is loaded, unless the profile or the currency has
  // changed.
  const ledgerKey = `${request.params.filter?.accountProfileId} ${request.params.currency}`
  const loadedReport = data?.transactionReport
  const [displayed, setDisplayed] = useState({
    ledger: ledgerKey,
    report: loadedReport,
    dateRange: view.dateRange,
  })
  if (loadedReport && loadedReport !== displayed.report) {
    setDisplayed({ ledger: ledgerKey, report: loadedReport, dateRange: view.dateRange })
  }

  return {
    report: displayed.ledger === ledgerKey ? displayed.report : undefined,
    periodKey: displayed.dateRange.key,
    /**
     * Whether the report for the current filters is loading. The previous one may still be shown.
     */
    isLoading: !loadedReport && !isError,
    hasFailed: !loadedReport && isError,
    retry: () => refetch(),
  }
}
