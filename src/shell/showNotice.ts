import { DIALOG_DEFAULTS, type DialogOptions } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import type { LabelKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'

/** Shows a dialog that informs the user. Its only button closes it, unless `options` adds another. */
export const showNotice = (title: LabelKey, content: LabelKey, options?: Partial<DialogOptions>) =>
  ModalProviderService.show({
    // Resets the options of a dialog that is still open, such as its input.
    ...DIALOG_DEFAULTS,
    iconName: 'warning',
    title: TranslateService.translate(title),
    content: TranslateService.translate(content),
    labelButtonYes: TranslateService.translate('button.gotIt'),
    ...options,
  })
