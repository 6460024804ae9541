import { useNavigation } from '@react-navigation/native'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch } from '@/core/store/hooks'
import { updatePinPageWantToDeleteParam } from '@/core/store/slices/pinPage'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'
import { useRemovePinPageAPI } from '@/data/pinPage/useRemovePinPageAPI'
import { tellOfFailure } from '@/data/shared/reportFailure'

/** Gives up the pin that a screen was opened by. Answers whether it is gone, after it has said if not. */
export function useRemovePin() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { isPaidRole } = useRole()
  const { deletePinPageRealmItem } = usePinPageAPI()
  const { mutateAsync: removeOnServer } = useRemovePinPageAPI()

  async function removePinOfServer(id: string) {
    try {
      await removeOnServer(id)
      return true
    } catch {
      // The request has logged its failure.
      tellOfFailure()
      return false
    }
  }

  return async (id: string) => {
    const isGone = await (isPaidRole ? removePinOfServer(id) : deletePinPageRealmItem(id))
    if (!isGone) return false
    dispatch(updatePinPageWantToDeleteParam(id))
    navigation.setParams({ pinPageId: '' })
    return true
  }
}
