import { useMutation } from '@tanstack/react-query'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { refreshPins } from './refreshPins'
import { updateServerPin } from './updateServerPin'

/** A quick answer needs no overlay. */
const OVERLAY_DELAY = 400

/** Changes a pin of the server; `isCovered` keeps the user waiting for it. */
export function useUpdatePinPageAPI({ isCovered = false } = {}) {
  const dispatch = useAppDispatch()
  return useMutation({
    mutationFn: updateServerPin,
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
