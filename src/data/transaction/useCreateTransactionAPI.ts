import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { retryOnce } from '@/core/server/retryOnce'
import { toRecord } from '@/core/server/toRecord'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { presentScreen, useCommonFunction } from '@/data/shared/useCommonFunction'
import { CREATE_TRANSACTION } from './documents'
import type { TransactionInput, WrittenTransaction } from './serverTransaction'

interface NewTransaction {
  transaction: TransactionInput
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
}

/** Records a transaction on the server. Outside the chat it then leaves the form. */
export function useCreateTransactionAPI(isFromChat = false) {
  const dispatch = useAppDispatch()
  const { showToastError, goBackAfterTimeOut } = useCommonFunction()
  return useMutation({
    mutationFn: async (variables: NewTransaction) => {
      const answer = await client.request(CREATE_TRANSACTION, { ...variables, isFromChat })
      return { createTransaction: toRecord<WrittenTransaction | null>(answer.createTransaction) }
    },
    retry: retryOnce,
    onMutate: () => {
      if (!isFromChat) dispatch(startLoadingRoot())
      return presentScreen()
    },
    // The overlay does not cover the form for ever: who has left it by then stays where that led.
    onSuccess: (_answer, _transaction, form) => {
      if (!isFromChat) goBackAfterTimeOut(500, form)
    },
    onError: (error) =>
      reportFailure('useTransactionsAPI.useCreateTransactionAPI', error, showToastError),
    onSettled: () => {
      if (!isFromChat) dispatch(stopLoadingRoot())
    },
  })
}
