import { showToast } from '@/components/ToastMessage/showToast'
import { ServerError } from '@/core/server/ServerError'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

export const showFailureToast = () =>
  showToast({ type: 'error', text1: TranslateService.translate('toast.internal') })

const showChangedToast = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.recordHasChanged') })

/** Whether the server has refused an edit or a deletion because another edit has changed the record since. */
const isOutdatedEdit = (error: unknown) =>
  error instanceof ServerError && error.message.endsWith('has changed')

/**
 * Logs an error and shows an error message, unless the session has ended. To show a different message for a lost
 * connection, pass `showToastError` from `useCommonFunction`.
 */
export function reportFailure(funcName: string, error: unknown, showMessage = showFailureToast) {
  LoggerService({ funcName, text: error })
  if (isOutdatedEdit(error)) showChangedToast()
  else if (!(error instanceof SessionEndedError)) showMessage()
}
