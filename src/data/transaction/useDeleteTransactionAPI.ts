import { useMutation } from '@tanstack/react-query'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { updateDeletedTransactionId } from '@/core/store/slices/transaction'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { reportFailedTransactionChange } from './reportFailedTransactionChange'
import { requestDeletion } from './requestDeletion'
import { showDeletedToast } from './showDeletedToast'

/** In milliseconds. The loading overlay only appears if the server takes longer than this to answer. */
const OVERLAY_DELAY = 500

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
