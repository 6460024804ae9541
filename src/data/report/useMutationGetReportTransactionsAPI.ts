import { useMutation } from '@tanstack/react-query'
import { LoggerService } from '@/core/utils/logger'
import { requestReport } from './requestReport'

/** Loads a report from the server. Only logs errors, because the caller shows them. */
export const useMutationGetReportTransactionsAPI = () =>
  useMutation({
    mutationFn: requestReport,
    retry: 1,
    onError: (error) =>
      LoggerService({ funcName: 'useReportAPI.useMutationTransactionsReportAPI', text: error }),
  })
