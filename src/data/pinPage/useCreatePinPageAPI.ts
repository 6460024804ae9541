import { useMutation } from '@tanstack/react-query'
import DeviceScale from '@/core/constants/deviceScale'
import { client } from '@/core/server/client'
import { retryOnce } from '@/core/server/retryOnce'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { CREATE_PIN_PAGE } from './documents'
import type { NewPin } from './pinsOnDevice'
import { refreshPins } from './refreshPins'
import { toServerPin } from './serverPin'

/** Pins a page in a profile of the server, the same one at every try. */
export function useCreatePinPageAPI() {
  const dispatch = useAppDispatch()
  // On a tablet the button that was pressed shows the wait.
  const isCovered = !DeviceScale.isTablet()
  return useMutation({
    mutationFn: ({ accountProfileId, ...pin }: NewPin & { accountProfileId: string }) =>
      client.request(CREATE_PIN_PAGE, { pinpage: { ...toServerPin(pin), accountProfileId } }),
    retry: retryOnce,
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
