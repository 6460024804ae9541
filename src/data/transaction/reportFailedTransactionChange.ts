import { showToast } from '@/components/ToastMessage/showToast'
import { ServerError } from '@/core/server/ServerError'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { requestTransaction } from './requestTransaction'
import { showDeletedToast } from './showDeletedToast'

const showChangedToast = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.transactionIsChanged') })

/** Whether the transaction was deleted. The server refuses a change without giving the reason. */
async function isDeleted(id: string) {
  const transaction = await requestTransaction({ id }).catch(() => undefined)
  return transaction?.isDeleted === true
}

/**
 * Reports that a transaction on the server could not be changed. Tells the user if it was edited or deleted
 * meanwhile.
 */
export async function reportFailedTransactionChange(
  funcName: string,
  id: string,
  error: unknown,
  showError: () => void,
) {
  // The amount that the user divided has changed, or the transaction to delete was edited.
  if (error instanceof ServerError && error.message.includes('has changed')) {
    return reportFailure(funcName, error, showChangedToast)
  }
  const isGone = error instanceof ServerError && (await isDeleted(id))
  reportFailure(funcName, error, isGone ? showDeletedToast : showError)
}
