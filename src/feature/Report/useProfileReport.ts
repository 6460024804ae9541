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
import { useServerChanges } from '@/data/dashboard/useServerChanges'
import type { ReportVariables } from '@/data/report/requestReport'
import { useReportAPI } from '@/data/report/useReportAPI'
import { useTransactionsReportAPI } from '@/data/report/useTransactionsReportAPI'
import { toServerFilter } from '@/data/transaction/toServerFilter'
import type { TransactionView } from '@/data/transaction/transactionView'

/** Several things may ask for the report at a time: new filters, the way back to the screen, the chat. */
const PAUSE = 100

/** The device knows the figures at once, and lets a change of filters come to rest before it shows them. */
const PAUSE_ON_DEVICE = isMotionReduced ? 0 : 1500

/** What the server is asked for. The device's own report goes by a part of it. */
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

function useReportOnDevice(view: TransactionView, question: string) {
  const { getTransactionsReportFromRealm } = useReportAPI()
  const { expenseTypes, incomeTypes, tags, dateRange } = view

  return useQuery({
    queryKey: ['report on device', question],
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
 * The report of the selected profile for a view, from wherever its records are. It is read anew with each
 * change of the view or of a transaction, on the way back to the screen, and when the chat above it closes
 * or the connection is back.
 */
export function useProfileReport(view: TransactionView, pinPageId: string) {
  const { isPaidRole } = useRole()
  const isFocused = useIsFocused()
  const isChatClosed = useAppSelector(getChatModalStatus) === CHAT_MODAL_STATUS.CLOSE
  const isOnline = useIsOnline()
  const transactions = useRealmQuery(TransactionsCollection)
  const rates = useRealmQuery(ExchangeRateCollection)

  const request = useReportRequest(view)
  const question = JSON.stringify(request)
  const onServer = useTransactionsReportAPI(request)
  const onDevice = useReportOnDevice(view, question)
  const { data, isError, refetch } = isPaidRole ? onServer : onDevice

  const reload = useTrailingDebounce(refetch, isPaidRole ? PAUSE : PAUSE_ON_DEVICE)
  const reloadIfShown = useEffectEvent(() => {
    if (isFocused) reload()
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: all of them change what is to be shown
  useEffect(reloadIfShown, [isFocused, question, pinPageId])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the device's report is made of them
  useEffect(() => {
    if (!isPaidRole) reloadIfShown()
  }, [isPaidRole, transactions, rates])
  useEffect(() => {
    if (isChatClosed && isOnline) reloadIfShown()
  }, [isChatClosed, isOnline])
  useServerChanges(reload, onServer)

  // The figures of a former view stay until the new ones come, with the period that they are about. In
  // another profile or currency they would be wrong.
  const ledger = `${request.params.filter?.accountProfileId} ${request.params.currency}`
  const answer = data?.transactionReport
  const [shown, setShown] = useState({ ledger, report: answer, dateRange: view.dateRange })
  if (answer && answer !== shown.report) {
    setShown({ ledger, report: answer, dateRange: view.dateRange })
  }

  return {
    report: shown.ledger === ledger ? shown.report : undefined,
    periodKey: shown.dateRange.key,
    /** What is shown is not yet what was asked for. */
    isLoading: !answer && !isError,
    hasFailed: !answer && isError,
    retry: () => refetch(),
  }
}
