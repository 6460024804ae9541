import { useMutation } from '@tanstack/react-query'
import { showToast } from '@/components/ToastMessage/showToast'
import DeviceScale from '@/core/constants/deviceScale'
import { client } from '@/core/server/client'
import { retryOnce } from '@/core/server/retryOnce'
import { ServerError } from '@/core/server/ServerError'
import { toRecord } from '@/core/server/toRecord'
import { useAppDispatch } from '@/core/store/hooks'
import { updateEditedTransactionId } from '@/core/store/slices/transaction'
import TranslateService from '@/core/translation/TranslateService'
import { refreshMembers } from '@/data/accountProfile/refreshMembers'
import { reportFailure } from '@/data/shared/reportFailure'
import { presentScreen, useCommonFunction } from '@/data/shared/useCommonFunction'
import { UPDATE_TRANSACTION } from './documents'
import type { TransactionInput, WrittenTransaction } from './serverTransaction'

interface TransactionUpdate {
  id: string
  transaction: TransactionInput
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
}

/** Changes a transaction on the server. On a phone it then leaves the form; a tablet's is a dialog. */
export function useUpdateTransactionAPI({ isChat = false } = {}) {
  const dispatch = useAppDispatch()
  const { showToastError, goBackAfterTimeOut } = useCommonFunction()
  return useMutation({
    mutationFn: async (variables: TransactionUpdate) => {
      const answer = await client.request(UPDATE_TRANSACTION, { ...variables, isFromChat: isChat })
      return { updateTransaction: toRecord<WrittenTransaction | null>(answer.updateTransaction) }
    },
    retry: retryOnce,
    // Nothing covers the form meanwhile: who has left it by then stays where that led.
    onMutate: presentScreen,
    onSuccess: ({ updateTransaction }, _, form) => {
      if (updateTransaction?._id) dispatch(updateEditedTransactionId(updateTransaction._id))
      if (isChat) return
      showToast({
        type: 'success',
        text1: TranslateService.translate('toast.transactionUpdatedSuccess'),
      })
      if (!DeviceScale.isTablet()) goBackAfterTimeOut(500, form)
    },
    onError(error, { id }) {
      // Mostly it is no longer what was read, or the group is not: somebody else has deleted it, say.
      if (error instanceof ServerError) {
        dispatch(updateEditedTransactionId(id))
        refreshMembers()
      }
      reportFailure('useTransactionsAPI.useUpdateTransactionAPI', error, showToastError)
    },
  })
}
