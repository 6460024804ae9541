import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from '@/data/pinPage/PinPageQueryKeys'
import { useDefaultPinCount } from '@/feature/shared/Pin/useDefaultPinCount'

/**
 * Returns how many default pins the editor will list below the quick pins. The quick pins are already loaded,
 * because the editor opens from the home screen.
 */
export function useExpectedPinCount() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const key = PinPageQueryKeys.getDashboardQuickPins(profile?._id ?? '')
  const queryClient = useQueryClient()
  const [quickPins = []] = useState(() => queryClient.getQueryData<PinnedPage[]>(key))
  const defaultQuickPinCount = quickPins.filter(({ type }) => type === 'DEFAULT').length
  return useDefaultPinCount() - defaultQuickPinCount
}
