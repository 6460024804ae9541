import { DIALOG_DEFAULTS, type DialogOptions } from '@/components/ModalProvider/dialogOptions'
import { ModalProviderService } from '@/components/overlays/references'
import type { LabelKey } from '@/core/translation/keys'
import TranslateService from '@/core/translation/TranslateService'

/** Tells of something that has happened and only needs to be known. */
export const showNotice = (title: LabelKey, content: LabelKey, more?: Partial<DialogOptions>) =>
  ModalProviderService.show({
    // One that was open may have left its input.
    ...DIALOG_DEFAULTS,
    iconName: 'warning',
    title: TranslateService.translate(title),
    content: TranslateService.translate(content),
    labelButtonYes: TranslateService.translate('button.gotIt'),
    ...more,
  })
