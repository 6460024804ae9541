import { useMutation } from '@tanstack/react-query'
import DeviceScale from '@/core/constants/deviceScale'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { createServerPin } from './createServerPin'
import type { NewPin } from './pinsOnDevice'
import { refreshPins } from './refreshPins'

/** Pins a page in a profile of the server. */
export function useCreatePinPageAPI() {
  const dispatch = useAppDispatch()
  // On a tablet the button that was pressed shows the wait.
  const isCovered = !DeviceScale.isTablet()
  return useMutation({
    mutationFn: ({ accountProfileId, ...pin }: NewPin & { accountProfileId: string }) =>
      createServerPin(accountProfileId, pin),
    onMutate: () => {
      if (isCovered) dispatch(startLoadingRoot())
    },
    onError: (error) => reportFailure('usePinPageAPI.useCreatePinPageAPI', error),
    onSettled: async () => {
      await refreshPins()
      if (isCovered) dispatch(stopLoadingRoot())
    },
  })
}
