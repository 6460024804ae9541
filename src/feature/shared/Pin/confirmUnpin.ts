/*
 * Asks for confirmation before a pin is removed; the removal itself is left to `onConfirm`, which
 * runs from the yes button.
 */
import { ModalProviderService } from '@/components/overlays/references'
import TranslateService from '@/core/translation/TranslateService'

export function confirmUnpin(title: string, onConfirm: () => void) {
  // Taken from the service, not from a hook, so event handlers can call this function.
  const { t } = TranslateService.getTranslation()
  ModalProviderService.show({
    iconName: 'warning',
    title: t('pinPage.unpinLabel'),
    content: `“${title}”`,
    labelButtonNo: t('button.cancel'),
    labelButtonYes: t('button.unpin'),
    typeButtonYesProps: 'danger',
    onPressYes: onConfirm,
  })
}
