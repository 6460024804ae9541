import { useQuery } from '@tanstack/react-query'
import { HOME_STACK } from '@/core/navigation/routes'
import { client } from '@/core/server/client'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { reportFailure } from '@/data/shared/reportFailure'
import { useCommonFunction } from '@/data/shared/useCommonFunction'
import { GET_PIN_PAGES } from './documents'
import { PinPageQueryKeys } from './PinPageQueryKeys'
import { toPinnedPage } from './serverPin'

const CACHE_TIME = 3600

/** The tab bar leads to these two already. */
const isListed = ({ type, screen }: PinnedPage) =>
  type !== 'DEFAULT' ||
  (screen.name !== HOME_STACK.TRANSACTION_HISTORY && screen.name !== HOME_STACK.REPORT)

/** The pins of the selected profile, while that is one of the server's. */
export function useGetPinPagesAPI() {
  const profile = useAppSelector(getSelectedAccountProfile)
  const accountProfileId = profile?._id ?? ''
  const { showToastError } = useCommonFunction()
  return useQuery({
    queryKey: PinPageQueryKeys.pinPagesByProfileId(accountProfileId),
    queryFn: async () => {
      const { getPinpages } = await client.request(GET_PIN_PAGES, { accountProfileId })
      return (getPinpages ?? []).flatMap((pin) => (pin ? toPinnedPage(pin) : [])).filter(isListed)
    },
    enabled: profile !== undefined && profile.profileType !== 'PERSONAL',
    gcTime: CACHE_TIME,
    retry: 1,
    meta: {
      onError: (error) => reportFailure('usePinPageAPI.useGetPinPagesAPI', error, showToastError),
    },
  })
}
