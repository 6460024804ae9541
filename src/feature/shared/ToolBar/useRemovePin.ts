import { useNavigation } from '@react-navigation/native'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'

/** Gives up the pin that a screen was opened by. Answers whether it is gone, after it has said if not. */
export function useRemovePin() {
  const navigation = useNavigation()
  const { removePinPage } = usePinPageAPI()
  const isMounted = useIsMounted()

  return async (id: string) => {
    const isGone = await removePinPage(id)
    // The tab's next visit may show another pin.
    if (isGone && isMounted.current) navigation.setParams({ pinPageId: '' })
    return isGone
  }
}
