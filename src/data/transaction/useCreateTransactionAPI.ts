import { useMutation } from '@tanstack/react-query'
import { ServerError } from '@/core/server/ServerError'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { isPaymentRecorded } from '@/core/store/selectors/outbox'
import { store } from '@/core/store/store'
import { refreshMembers } from '@/data/accountProfile/refreshMembers'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { type NewPayment, recordPaymentOnce } from './recordPaymentOnce'

/** Records a transaction on the server. */
export function useCreateTransactionAPI(isFromChat = false) {
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (payment: NewPayment) => ({
      createTransaction: await recordPaymentOnce({ ...payment, isFromChat }),
    }),
    retry: shouldRetryOnce,
    onError(error, { paymentId }) {
      // The answer was lost, but a card in the chat already shows the recorded payment.
      if (isFromChat && isPaymentRecorded(store.getState(), paymentId)) return
      // Usually, a member of the bill has left the group, and this device does not know yet.
      if (error instanceof ServerError) refreshMembers()
      reportFailure('useTransactionsAPI.useCreateTransactionAPI', error, showToastError)
    },
  })
}
