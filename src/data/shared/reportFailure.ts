import { showToast } from '@/components/ToastMessage/showToast'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

export const showFailureToast = () =>
  showToast({ type: 'error', text1: TranslateService.translate('toast.internal') })

/**
 * Logs an error and shows an error message, unless the session has ended. To show a different message for a lost
 * connection, pass `showToastError` from `useCommonFunction`.
 */
export function reportFailure(funcName: string, error: unknown, showMessage = showFailureToast) {
  LoggerService({ funcName, text: error })
  if (!(error instanceof SessionEndedError)) showMessage()
}
