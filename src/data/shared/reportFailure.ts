import { showToast } from '@/components/ToastMessage/showToast'
import TranslateService from '@/core/translation/TranslateService'
import { LoggerService } from '@/core/utils/logger'

/** Logs what went wrong and tells the user that something did. */
export function reportFailure(funcName: string, error: unknown) {
  LoggerService({ funcName, text: error })
  showToast({ type: 'error', text1: TranslateService.translate('toast.internal') })
}
