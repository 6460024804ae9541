/*
 * Connects the quick pins editor to an overlay reference. Calling `show` on that reference from
 * elsewhere opens the panel, and the editor calls `hide` on it after a successful save.
 */
import { QuickPinsProviderRef } from '@/components/overlays/references'
import { useOverlay } from '@/components/overlays/useOverlay'
import { SidePanel } from '@/components/SidePanel/SidePanel'
import { useTranslate } from '@/core/translation/useTranslate'
import { QuickPinsEditor } from './widget/QuickPinsEditor'

/**
 * Kept outside the component so that every render passes the same object.
 */
const NO_OPTIONS = {}

/** Side panel that edits the home screen's shortcuts on a tablet. */
export function QuickPinsProvider() {
  const { t } = useTranslate()
  const { isVisible, opening, hide } = useOverlay(QuickPinsProviderRef, NO_OPTIONS)

  return (
    <SidePanel
      isVisible={isVisible}
      title={t('screenName.editQuickPins')}
      height={90}
      contentKey={opening}
      onClose={hide}
    >
      <QuickPinsEditor />
    </SidePanel>
  )
}
