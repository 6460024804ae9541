import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import type { ResultOf } from '@/core/server/graphql'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { updateDeletedTransactionId } from '@/core/store/slices/transaction'
import { getPendingFields, sendEdit } from '@/data/shared/sendEdit'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { DELETE_TRANSACTION } from './documents'
import { reportFailedTransactionChange } from './reportFailedTransactionChange'
import { showDeletedToast } from './showDeletedToast'

/** In milliseconds. The loading overlay only appears if the server takes longer than this to answer. */
const OVERLAY_DELAY = 500

function requestDeletion(id: string, isFromChat: boolean) {
  const record = `transaction/${id}` as const
  let isRepeated = getPendingFields<{ isDeleted: true }>(record).some(({ isDeleted }) => isDeleted)
  return sendEdit<{ isDeleted: true }, ResultOf<typeof DELETE_TRANSACTION>>({
    record,
    changes: { isDeleted: true },
    async request(_fields, extensions) {
      const hasLostAnswer = isRepeated
      isRepeated = true
      const answer = await client.request(DELETE_TRANSACTION, { id, isFromChat }, extensions)
      // The first attempt deleted the transaction, but its answer was lost. Report the repeated attempt as successful.
      if (hasLostAnswer && answer.deleteTransaction) answer.deleteTransaction.isSuccess = true
      return answer
    },
  })
}

/**
 * Deletes a transaction from the server. After a success, the caller informs the user and leaves the screen. If
 * `isSuccess` is false, the transaction was already deleted, and a toast has said so.
 */
export function useDeleteTransactionAPI(isFromChat = false) {
  const dispatch = useAppDispatch()
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: (id: string) => requestDeletion(id, isFromChat),
    onMutate: () =>
      isFromChat ? undefined : setTimeout(() => dispatch(startLoadingRoot()), OVERLAY_DELAY),
    onSuccess: ({ deleteTransaction }) => {
      if (deleteTransaction?.isSuccess === false) showDeletedToast()
      if (deleteTransaction?._id) dispatch(updateDeletedTransactionId(deleteTransaction._id))
    },
    onError: (error, id) =>
      reportFailedTransactionChange(
        'useTransactionsAPI.useDeleteTransactionAPI',
        id,
        error,
        showToastError,
      ),
    onSettled: (_data, _error, _id, overlay) => {
      clearTimeout(overlay)
      if (!isFromChat) dispatch(stopLoadingRoot())
    },
  })
}
