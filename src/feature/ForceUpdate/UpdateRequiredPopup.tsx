/*
 * Draws a dialog that is opened through `UpdateRequiredPopupRef` instead of props. `useOverlay`
 * connects that ref to `isVisible` and `hide`; the backdrop and the dialog both get `hide`, so the
 * user can put the update off. The confirming button opens the store.
 */
import { ModalManager } from '@/components/ModalManager/ModalManager'
import { Dialog } from '@/components/ModalProvider/Dialog'
import { DIALOG_DEFAULTS } from '@/components/ModalProvider/dialogOptions'
import { UpdateRequiredPopupRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { useTranslate } from '@/core/translation/useTranslate'
import { openAppInStore } from '@/data/support/openAppInStore'

/**
 * Kept outside the component so that the hook gets the same object on every render; a literal in
 * the call would be a new one each time.
 */
const NO_OPTIONS = {}

/** Recommends an update. If the app is too old to use, `ForceUpdateScreen` appears instead. */
export function UpdateRequiredPopup() {
  const { t } = useTranslate()
  const { isVisible, hide } = useOverlay(UpdateRequiredPopupRef, NO_OPTIONS)
  const title = t('update.updateLabel')
  const content = t('update.updateContent')

  return (
    <ModalManager isVisible={isVisible} label={`${title} ${content}`} onBackdropPress={hide}>
      <Dialog
        options={{
          ...DIALOG_DEFAULTS,
          iconName: 'warning',
          title,
          content,
          labelButtonYes: t('update.updateButton'),
          onPressYes: openAppInStore,
        }}
        hide={hide}
      />
    </ModalManager>
  )
}
