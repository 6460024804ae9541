import { useMutation } from '@tanstack/react-query'
import { showToast } from '@/components/ToastMessage/showToast'
import { ServerError } from '@/core/server/ServerError'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { isPaymentRecorded } from '@/core/store/selectors/outbox'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { reloadMembersAndProfiles } from '@/data/accountProfile/reloadMembersAndProfiles'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { type NewPayment, recordPaymentOnce } from './recordPaymentOnce'

const showDebtToast = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.moreThanDebt') })

/** Records a transaction on the server. */
export function useCreateTransactionAPI(isFromChat = false) {
  const { showToastError } = useCommonFunction()
  return useMutation({
    mutationFn: async (payment: NewPayment) => ({
      createTransaction: await recordPaymentOnce({ ...payment, isFromChat }),
    }),
    retry: shouldRetryOnce,
    onError(error, { paymentId }) {
      // The payment was recorded although its answer was lost, and a card in the chat already shows it.
      if (isFromChat && isPaymentRecorded(store.getState(), paymentId)) return
      // The server refuses a payment if a member of the bill has left the group. Reload the members to find out.
      if (error instanceof ServerError) reloadMembersAndProfiles()
      const isTooMuch = error instanceof ServerError && error.message.includes('More than the debt')
      const showError = isTooMuch ? showDebtToast : showToastError
      reportFailure('useTransactionsAPI.useCreateTransactionAPI', error, showError)
    },
  })
}
