import { useMutation } from '@tanstack/react-query'
import { getNetworkState } from '@/core/platform/network'
import { ServerError } from '@/core/server/ServerError'
import { useAppDispatch } from '@/core/store/hooks'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateEditedTransactionId } from '@/core/store/slices/transaction'
import { refreshMembers } from '@/data/accountProfile/refreshMembers'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { reportFailedTransactionChange } from './reportFailedTransactionChange'
import { type ServerTransactionUpdate, updateServerTransaction } from './updateServerTransaction'

/** Saves an edit of a transaction on the server. */
export function useUpdateTransactionAPI(isFromChat = false) {
  const dispatch = useAppDispatch()
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (update: ServerTransactionUpdate) => ({
      updateTransaction: await updateServerTransaction({ ...update, isFromChat }),
    }),
    onSuccess: ({ updateTransaction }) => {
      if (updateTransaction?._id) dispatch(updateEditedTransactionId(updateTransaction._id))
    },
    onError(error, { id }) {
      if (error instanceof ServerError) {
        // Usually, another user has deleted the transaction, or the members of the group have changed.
        dispatch(updateEditedTransactionId(id))
        refreshMembers()
      } else if (getNetworkState().isConnected) {
        // The server may have saved the edit although no answer arrived.
        dispatch(onChangeTransaction(true))
      }
      const name = 'useTransactionsAPI.useUpdateTransactionAPI'
      return reportFailedTransactionChange(name, id, error, showToastError)
    },
  })
}
