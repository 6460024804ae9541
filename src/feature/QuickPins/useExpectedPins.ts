import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { PinPageQueryKeys } from '@/data/pinPage/PinPageQueryKeys'

/** The pins that every profile starts with. */
const DEFAULT_PINS = { GROUP: 4, OTHERS: 7 }

/** How many default pins the editor will list: home, from where it opens, shows the chosen ones. */
export function useExpectedPins() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const key = PinPageQueryKeys.getDashboardQuickPins(profile?._id ?? '')
  const queryClient = useQueryClient()
  const [atHome = []] = useState(() => queryClient.getQueryData<PinnedPage[]>(key))
  const chosen = atHome.filter(({ type }) => type === 'DEFAULT').length
  return DEFAULT_PINS[profile?.profileType === 'GROUP' ? 'GROUP' : 'OTHERS'] - chosen
}
