import { useQuery } from '@tanstack/react-query'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { type ReportVariables, requestReport } from './requestReport'

/**
 * The report of a server's profile. It asks only when its owner calls `refetch`, and forgets the
 * answer to a request that is shown no longer.
 */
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
