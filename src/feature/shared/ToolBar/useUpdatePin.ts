import { useNavigation } from '@react-navigation/native'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'

/** Lets a pin open what its screen shows now. Answers whether it does, after it has said if not. */
export function useUpdatePin() {
  const navigation = useNavigation()
  const { updatePinPage } = usePinPageAPI({ isCovered: true })

  return async (pin: PinnedPage, view: Pick<PinnedPage, 'filters' | 'sort'>) => {
    const isUpdated = await updatePinPage(pin._id, view)
    if (isUpdated) navigation.setParams({ pinPageData: { ...pin, ...view } })
    return isUpdated
  }
}
