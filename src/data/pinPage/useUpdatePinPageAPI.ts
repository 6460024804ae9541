import { useMutation } from '@tanstack/react-query'
import { client } from '@/core/server/client'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { sendChange } from '@/data/shared/sendChange'
import { UPDATE_PIN_PAGE } from './documents'
import type { NewPin } from './pinsOnDevice'
import { refreshPins } from './refreshPins'
import { toServerPin } from './serverPin'

/** A quick answer needs no overlay. */
const OVERLAY_DELAY = 400

type PinChanges = { _id: string } & (
  | (Partial<NewPin> & { isQuickPin?: undefined })
  | { isQuickPin: boolean }
)

/** Changes a pin of the server; `isCovered` keeps the user waiting for it. */
export function useUpdatePinPageAPI({ isCovered = false } = {}) {
  const dispatch = useAppDispatch()
  return useMutation({
    mutationFn: ({ _id, isQuickPin, ...changes }: PinChanges) =>
      sendChange({
        thing: `pin/${_id}`,
        choose: () => (isQuickPin === undefined ? toServerPin(changes) : { isQuickPin }),
        request: (sent, order) =>
          client.request(UPDATE_PIN_PAGE, { pinpage: { _id, ...sent } }, order),
      }),
    onMutate: () =>
      isCovered ? setTimeout(() => dispatch(startLoadingRoot()), OVERLAY_DELAY) : undefined,
    onError: (error) => reportFailure('usePinPageAPI.useUpdatePinPageAPI', error),
    onSettled: (_answer, _error, _changes, overlay) => {
      clearTimeout(overlay)
      if (isCovered) dispatch(stopLoadingRoot())
      refreshPins()
    },
  })
}
