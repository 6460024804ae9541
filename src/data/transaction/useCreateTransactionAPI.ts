import { useMutation } from '@tanstack/react-query'
import { retryOnce } from '@/core/server/retryOnce'
import { ServerError } from '@/core/server/ServerError'
import { useAppDispatch } from '@/core/store/hooks'
import { isPaymentRecorded } from '@/core/store/selectors/outbox'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { store } from '@/core/store/store'
import { refreshMembers } from '@/data/accountProfile/refreshMembers'
import { reportFailure } from '@/data/shared/reportFailure'
import { presentScreen, useCommonFunction } from '@/data/shared/useCommonFunction'
import { type NewPayment, recordOnce } from './recordOnce'

/** Records a transaction on the server. Outside the chat it then leaves the form. */
export function useCreateTransactionAPI(isFromChat = false) {
  const dispatch = useAppDispatch()
  const { showToastError, goBackAfterTimeOut } = useCommonFunction()
  return useMutation({
    mutationFn: async (payment: NewPayment) => ({
      createTransaction: await recordOnce({ ...payment, isFromChat }),
    }),
    retry: retryOnce,
    onMutate: () => {
      if (!isFromChat) dispatch(startLoadingRoot())
      return presentScreen()
    },
    // The overlay does not cover the form for ever: who has left it by then stays where that led.
    onSuccess: (_answer, _transaction, form) => {
      if (!isFromChat) goBackAfterTimeOut(500, form)
    },
    onError(error, { paymentId }) {
      // The card that tells of it has come without the answer.
      if (isFromChat && isPaymentRecorded(store.getState(), paymentId)) return
      // Mostly somebody who should share a bill has left the group, and this device has not heard of it.
      if (error instanceof ServerError) refreshMembers()
      reportFailure('useTransactionsAPI.useCreateTransactionAPI', error, showToastError)
    },
    onSettled: () => {
      if (!isFromChat) dispatch(stopLoadingRoot())
    },
  })
}
