import { useNavigation } from '@react-navigation/native'
import { useIsMounted } from '@/core/utils/useIsMounted'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'

/**
 * Returns a function that removes the screen's pin. The function returns whether this succeeded,
 * and shows an error if it failed.
 */
export function useRemovePin() {
  const navigation = useNavigation()
  const { removePinPage } = usePinPageAPI()
  const isMounted = useIsMounted()

  return async (id: string) => {
    const isRemoved = await removePinPage(id)
    // If the user has left this screen, it may belong to another pin by now.
    if (isRemoved && isMounted.current) navigation.setParams({ pinPageId: '' })
    return isRemoved
  }
}
