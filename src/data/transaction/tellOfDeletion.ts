import { showToast } from '@/components/ToastMessage/showToast'
import TranslateService from '@/core/translation/TranslateService'

/** Somebody has deleted what is to be changed, maybe the same person in another tab or on another device. */
export const tellOfDeletion = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.transactionIsDeleted') })
