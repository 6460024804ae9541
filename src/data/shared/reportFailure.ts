import { showToast } from '@/components/ToastMessage/showToast'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

export const showFailureToast = () =>
  showToast({ type: 'error', text1: TranslateService.translate('toast.internal') })

/**
 * Logs an error under the operation's name and shows a message, unless the session has ended. By default, the message says
 * that something went wrong. `showToastError` of `useCommonFunction` also recognises a lost connection.
 */
export function reportFailure(funcName: string, error: unknown, showMessage = showFailureToast) {
  LoggerService({ funcName, text: error })
  if (!(error instanceof SessionEndedError)) showMessage()
}
