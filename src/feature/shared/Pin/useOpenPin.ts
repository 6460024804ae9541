import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { showFailureToast } from '@/data/shared/reportFailure'
import { useDeactivatedProfile } from '@/data/shared/useDeactivatedProfile'
import { openPin } from './openPin'
import { useIsPinLocked } from './useIsPinLocked'

/**
 * Returns a function that opens a pin. If the user has no access or the page no longer exists, the
 * function shows a notice.
 */
export function useOpenPin() {
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const isPinLocked = useIsPinLocked()
  const { openLeavedRemovedModal } = useDeactivatedProfile()

  return (pin: PinnedPage) => {
    if (isPinLocked(pin)) openLeavedRemovedModal()
    else if (!openPin(pin, isGroup)) showFailureToast()
  }
}
