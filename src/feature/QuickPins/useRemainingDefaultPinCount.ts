import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from '@/data/pinPage/PinPageQueryKeys'
import { useDefaultPinCount } from '@/feature/shared/Pin/useDefaultPinCount'

/**
 * Returns the number of default pins that are not on the home screen. The editor shows this number
 * of placeholders while it is loading.
 */
export function useRemainingDefaultPinCount() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const key = PinPageQueryKeys.getDashboardQuickPins(profile?._id ?? '')
  const queryClient = useQueryClient()
  const [quickPins = []] = useState(() => queryClient.getQueryData<PinnedPage[]>(key))
  const defaultQuickPinCount = quickPins.filter(({ type }) => type === 'DEFAULT').length
  return useDefaultPinCount() - defaultQuickPinCount
}
