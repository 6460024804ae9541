import { showToast } from '@/components/ToastMessage/showToast'
import TranslateService from '@/core/translation/TranslateService'

/** Tells the user that a transaction has already been deleted, for example on another device. */
export const showDeletedToast = () =>
  showToast({ type: 'info', text1: TranslateService.translate('toast.transactionIsDeleted') })
