import { useNavigation } from '@react-navigation/native'
import DeviceScale from '@/core/constants/deviceScale'
import { useRole } from '@/core/session/useRole'
import { useAppDispatch } from '@/core/store/hooks'
import { setPinPageAdded } from '@/core/store/slices/pinPage'
import type { PinnedPage } from '@/core/types/pinnedPage'
import { usePinPageAPI } from '@/data/pinPage/usePinPageAPI'
import { useUpdatePinPageAPI } from '@/data/pinPage/useUpdatePinPageAPI'
import { tellOfFailure } from '@/data/shared/reportFailure'

type PinnedView = Pick<PinnedPage, 'filters' | 'sort'>

/** Lets a pin open what its screen shows now. Answers whether it does, after it has said if not. */
export function useUpdatePin() {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const { isPaidRole } = useRole()
  const { updatePinPageRealmItem } = usePinPageAPI()
  const { mutateAsync: updateOnServer } = useUpdatePinPageAPI({ isCovered: true })

  async function updatePinOfServer(_id: string, view: PinnedView) {
    try {
      const { updatePinpage } = await updateOnServer({ _id, ...view })
      if (updatePinpage?._id) return true
    } catch {
      // The request has logged its failure.
    }
    tellOfFailure()
    return false
  }

  return async (pin: PinnedPage, view: PinnedView) => {
    const isUpdated = await (isPaidRole
      ? updatePinOfServer(pin._id, view)
      : updatePinPageRealmItem(pin._id, view))
    if (!isUpdated) return false
    navigation.setParams({ pinPageData: { ...pin, ...view } })
    if (DeviceScale.isTablet()) dispatch(setPinPageAdded(true))
    return true
  }
}
