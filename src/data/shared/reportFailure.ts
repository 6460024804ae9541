import { showToast } from '@/components/ToastMessage/showToast'
import { SessionOverError } from '@/core/server/SessionOverError'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

export const tellOfFailure = () =>
  showToast({ type: 'error', text1: TranslateService.translate('toast.internal') })

/**
 * The one way to report a failure: it is logged under the operation's name, and the user is told that
 * something went wrong. Requests whose answer a screen shows hand in `showToastError` of
 * `useCommonFunction`, which also tells a lost connection.
 */
export function reportFailure(funcName: string, error: unknown, tell = tellOfFailure) {
  LoggerService({ funcName, text: error })
  if (!(error instanceof SessionOverError)) tell()
}
