import { useMutation } from '@tanstack/react-query'
import { getNetworkState } from '@/core/platform/network'
import { ServerError } from '@/core/server/ServerError'
import { useAppDispatch } from '@/core/store/hooks'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateEditedTransactionId } from '@/core/store/slices/transaction'
import { reloadMembersAndProfiles } from '@/data/accountProfile/reloadMembersAndProfiles'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { reportFailedTransactionChange } from './reportFailedTransactionChange'
import { type ServerTransactionUpdate, updateServerTransaction } from './updateServerTransaction'

/** Saves an edited transaction on the server, and tells the user if that fails. */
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
        // The server usually refuses an edit because the transaction was deleted, or because a member has left the
        // group.
        dispatch(updateEditedTransactionId(id))
        reloadMembersAndProfiles()
      } else if (getNetworkState().isConnected) {
        // The server may have saved the edit although its answer was lost, so reload the transactions.
        dispatch(onChangeTransaction(true))
      }
      const name = 'useTransactionsAPI.useUpdateTransactionAPI'
      return reportFailedTransactionChange(name, id, error, showToastError)
    },
  })
}
