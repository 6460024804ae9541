import { useQuery } from '@tanstack/react-query'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { type ReportVariables, requestReport } from './requestReport'

/** Loads a report from the server when `refetch` is called. The report is cached only while a screen shows it. */
export function useTransactionsReportAPI(variables: ReportVariables) {
  const { showToastError } = useCommonFunction()
  return useQuery({
    queryKey: [JSON.stringify(variables)],
    queryFn: () => requestReport(variables),
    enabled: false,
    gcTime: 0,
    retry: 1,
    meta: {
      onError: (error) =>
        reportFailure('useReportAPI.useTransactionsReportAPI', error, showToastError),
    },
  })
}
