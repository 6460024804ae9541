import { ModalManager } from '@/components/ModalManager/ModalManager'
import { ModalProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import DeviceScale from '@/core/constants/deviceScale'
import { useAppState } from '@/core/platform/useAppState'
import { Dialog } from './Dialog'
import { DIALOG_DEFAULTS } from './dialogOptions'

/** Renders the dialog that all screens share. The app must mount it exactly once. */
export function ModalProvider() {
  const { isVisible, options, opening, hide } = useOverlay(ModalProviderRef, DIALOG_DEFAULTS)

  useAppState((state) => {
    if (DeviceScale.isiOS() && state !== 'active') hide()
  })

  return (
    <ModalManager
      isVisible={isVisible}
      // Includes the content, because screen readers skip it: the focus moves directly to the first button.
      label={`${options.title} ${options.content}`.trim()}
      contentKey={opening}
      onBackdropPress={options.isDisableBackdropPress ? undefined : hide}
      onRequestClose={hide}
    >
      <Dialog options={options} hide={hide} />
    </ModalManager>
  )
}
