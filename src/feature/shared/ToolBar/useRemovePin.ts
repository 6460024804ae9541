import { useNavigation } from '@react-navigation/native'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'

/**
 * Returns a function that removes the screen's pin. It returns whether the pin was removed, and
 * reports a failure itself.
 */
export function useRemovePin() {
  const navigation = useNavigation()
  const { removePinPage } = usePinPageAPI()
  const isMounted = useIsMounted()

  return async (id: string) => {
    const isRemoved = await removePinPage(id)
    // If the user has left the tab, it may show another pin by now.
    if (isRemoved && isMounted.current) navigation.setParams({ pinPageId: '' })
    return isRemoved
  }
}
