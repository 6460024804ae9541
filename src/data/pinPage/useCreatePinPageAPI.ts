import { useMutation } from '@tanstack/react-query'
import DeviceScale from '@/core/constants/deviceScale'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { createServerPin } from './createServerPin'
import type { NewPin } from './pinsOnDevice'
import { refreshPins } from './refreshPins'

/** Creates a pin in a profile on the server. */
export function useCreatePinPageAPI() {
  const dispatch = useAppDispatch()
  // On a tablet, the pressed button shows the progress, so the loading overlay is not needed.
  const hasOverlay = !DeviceScale.isTablet()
  return useMutation({
    mutationFn: ({ accountProfileId, ...pin }: NewPin & { accountProfileId: string }) =>
      createServerPin(accountProfileId, pin),
    onMutate: () => {
      if (hasOverlay) dispatch(startLoadingRoot())
    },
    onError: (error) => reportFailure('usePinPageAPI.useCreatePinPageAPI', error),
    onSettled: async () => {
      await refreshPins()
      if (hasOverlay) dispatch(stopLoadingRoot())
    },
  })
}
