import { DIALOG_DEFAULTS, type DialogOptions } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import type { LabelKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'

/** Shows a dialog with a message and the button "Got it". `options` can add another button. */
export const showNotice = (title: LabelKey, content: LabelKey, options?: Partial<DialogOptions>) =>
  ModalProviderService.show({
    // Removes options that the previous dialog may have set, such as its text field.
    ...DIALOG_DEFAULTS,
    iconName: 'warning',
    title: TranslateService.translate(title),
    content: TranslateService.translate(content),
    labelButtonYes: TranslateService.translate('button.gotIt'),
    ...options,
  })
