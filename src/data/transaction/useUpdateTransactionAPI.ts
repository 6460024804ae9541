import { useMutation } from '@tanstack/react-query'
import { getNetworkState } from '@/core/platform/network'
import { ServerError } from '@/core/server/ServerError'
import { useAppDispatch } from '@/core/store/hooks'
import { onChangeTransaction } from '@/core/store/slices/dashboard'
import { updateEditedTransactionId } from '@/core/store/slices/transaction'
import { refreshMembers } from '@/data/accountProfile/refreshMembers'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { changeTransaction, type TransactionUpdate } from './changeTransaction'
import { reportFailedChange } from './reportFailedChange'

/** Changes a transaction on the server. */
export function useUpdateTransactionAPI(isFromChat = false) {
  const dispatch = useAppDispatch()
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (update: TransactionUpdate) => ({
      updateTransaction: await changeTransaction({ ...update, isFromChat }),
    }),
    onSuccess: ({ updateTransaction }) => {
      if (updateTransaction?._id) dispatch(updateEditedTransactionId(updateTransaction._id))
    },
    onError(error, { id }) {
      if (error instanceof ServerError) {
        // Mostly it is no longer what was read, or the group is not: somebody else has deleted it, say.
        dispatch(updateEditedTransactionId(id))
        refreshMembers()
      } else if (getNetworkState().isConnected) {
        // The server may have changed it all the same.
        dispatch(onChangeTransaction(true))
      }
      const name = 'useTransactionsAPI.useUpdateTransactionAPI'
      return reportFailedChange(name, id, error, showToastError)
    },
  })
}
