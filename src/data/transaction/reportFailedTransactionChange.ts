import { ServerError } from '@/core/server/ServerError'
import { reportFailure } from '@/data/shared/reportFailure'
import { requestTransaction } from './requestTransaction'
import { showDeletedToast } from './showDeletedToast'

/**
 * Loads the transaction to find out whether it was deleted, because the server does not say why it refused a change.
 */
async function isDeleted(id: string) {
  const transaction = await requestTransaction({ id }).catch(() => undefined)
  return transaction?.isDeleted === true
}

/**
 * Reports that a transaction on the server could not be changed. If another user has deleted it, tells the user so.
 */
export async function reportFailedTransactionChange(
  funcName: string,
  transactionId: string,
  error: unknown,
  showError: () => void,
) {
  const isGone = error instanceof ServerError && (await isDeleted(transactionId))
  reportFailure(funcName, error, isGone ? showDeletedToast : showError)
}
