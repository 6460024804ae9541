import { showToast } from '@/components/ToastMessage/showToast'
import { ServerError } from '@/core/server/ServerError'
import TranslateService from '@/core/translation/TranslateService'
import { reportFailure } from '@/data/shared/reportFailure'
import { requestTransaction } from './requestTransaction'
import { tellOfDeletion } from './tellOfDeletion'

const showChangedToast = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.transactionIsChanged') })

/** The server does not say why it refuses a change. */
async function isDeleted(id: string) {
  const transaction = await requestTransaction({ id }).catch(() => undefined)
  return transaction?.isDeleted === true
}

/** Reports that a transaction of the server could not be changed, and says what others have done to it. */
export async function reportFailedChange(
  funcName: string,
  id: string,
  error: unknown,
  tell: () => void,
) {
  // Somebody has changed the amount that was divided, or edited a transaction that was to be deleted.
  if (error instanceof ServerError && error.message.includes('has changed')) {
    return reportFailure(funcName, error, showChangedToast)
  }
  const isGone = error instanceof ServerError && (await isDeleted(id))
  reportFailure(funcName, error, isGone ? tellOfDeletion : tell)
}
