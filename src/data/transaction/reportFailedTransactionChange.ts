import { showToast } from '@/components/ToastMessage/showToast'
import { ServerError } from '@/core/server/ServerError'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { requestTransaction } from './requestTransaction'
import { showDeletedToast } from './showDeletedToast'

const showChangedToast = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.transactionIsChanged') })

/**
 * Loads the transaction to find out whether it was deleted, because the server does not say why it refused a change.
 */
async function isDeleted(id: string) {
  const transaction = await requestTransaction({ id }).catch(() => undefined)
  return transaction?.isDeleted === true
}

/**
 * Reports that a transaction on the server could not be changed. If another user has edited or deleted it, tells the
 * user so.
 */
export async function reportFailedTransactionChange(
  funcName: string,
  transactionId: string,
  error: unknown,
  showError: () => void,
) {
  // The server refuses an edit of shares if the amount has changed, and a deletion if the transaction was edited.
  if (error instanceof ServerError && error.message.includes('has changed')) {
    return reportFailure(funcName, error, showChangedToast)
  }
  const isGone = error instanceof ServerError && (await isDeleted(transactionId))
  reportFailure(funcName, error, isGone ? showDeletedToast : showError)
}
