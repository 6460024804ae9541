import { useNavigation } from '@react-navigation/native'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'

/** Gives up the pin that a screen was opened by. Answers whether it is gone, after it has said if not. */
export function useRemovePin() {
  const navigation = useNavigation()
  const { removePinPage } = usePinPageAPI()

  return async (id: string) => {
    const isGone = await removePinPage(id)
    if (isGone) navigation.setParams({ pinPageId: '' })
    return isGone
  }
}
