/*
 * Shows the pin editor in a side panel whose visibility and parameters come from `useOverlay`. The
 * panel and the editor share `hide`, so both close it the same way, and the presence of
 * `pinPageData` selects the title for editing.
 */
import { PinPageProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { SidePanel } from '@/components/SidePanel/SidePanel'
import type { PinPageParams } from '@/core/navigation/routeParams'
import { useTranslate } from '@/core/translation/useTranslate'
import { PinPageEditor } from './widget/PinPageEditor'

/**
 * Defined outside the component to keep the same identity across renders.
 */
const NO_PARAMS: PinPageParams = {}

/** Tablet panel that creates or edits a pin, which is a shortcut to a screen. */
export function PinPageProvider() {
  const { t } = useTranslate()
  const { isVisible, options, opening, hide } = useOverlay(PinPageProviderRef, NO_PARAMS)

  return (
    <SidePanel
      isVisible={isVisible}
      title={t(options.pinPageData ? 'pinPage.editPinPage' : 'pinPage.title')}
      height={80}
      contentKey={opening}
      onClose={hide}
    >
      <PinPageEditor params={options} onClose={hide} />
    </SidePanel>
  )
}
