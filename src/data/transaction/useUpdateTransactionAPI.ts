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
import type { Transaction } from '@/core/types/transaction'
import { refreshMembers } from '@/data/accountProfile/refreshMembers'
import { presentScreen, useCommonFunction } from '@/data/shared/useCommonFunction'
import { UPDATE_TRANSACTION } from './documents'
import { ontoPresent } from './ontoPresent'
import { reportFailedChange } from './reportFailedChange'
import { StaleSplitError } from './StaleSplitError'
import type { TransactionInput, WrittenTransaction } from './serverTransaction'

interface TransactionUpdate {
  id: string
  /** What was changed, and nothing else. */
  transaction: TransactionInput
  /** The transaction as the person saw it. */
  read?: Transaction | null
  /** The first message of the chat thread in which it was asked for. */
  chatHistoryId?: string
}

/** Changes a transaction on the server. On a phone it then leaves the form; a tablet's is a dialog. */
export function useUpdateTransactionAPI({ isChat = false } = {}) {
  const dispatch = useAppDispatch()
  const { showToastError, goBackAfterTimeOut } = useCommonFunction()
  return useMutation({
    mutationFn: async ({ read, transaction: changes, ...variables }: TransactionUpdate) => {
      const transaction = read ? await ontoPresent(read, changes) : changes
      const update = { ...variables, transaction, isFromChat: isChat }
      const answer = await client.request(UPDATE_TRANSACTION, update)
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
      if (error instanceof ServerError || error instanceof StaleSplitError) {
        dispatch(updateEditedTransactionId(id))
        refreshMembers()
      }
      const name = 'useTransactionsAPI.useUpdateTransactionAPI'
      return reportFailedChange(name, id, error, showToastError)
    },
  })
}
