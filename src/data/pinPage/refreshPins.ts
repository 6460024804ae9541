import { queryClient } from '@/core/server/queryClient'
import { selectedProfileId } from '@/core/store/selectedProfileId'
import { PinPageQueryKeys } from './PinPageQueryKeys'

/** Lets the screens that show the selected profile's pins ask for them again. */
export const refreshPins = () =>
  queryClient.invalidateQueries({
    queryKey: PinPageQueryKeys.pinPagesByProfileId(selectedProfileId()),
  })
