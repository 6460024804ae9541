import { useMutation } from '@tanstack/react-query'
import { LoggerService } from '@/core/utils/logger'
import { requestReport } from './requestReport'

/** Asks once for the report of a server's profile. Whoever asks says in its own way that it has failed. */
export const useMutationGetReportTransactionsAPI = () =>
  useMutation({
    mutationFn: requestReport,
    retry: 1,
    onError: (error) =>
      LoggerService({ funcName: 'useReportAPI.useMutationTransactionsReportAPI', text: error }),
  })
