import { useMutation } from '@tanstack/react-query'
import { useAppDispatch } from '@/core/store/hooks'
import { startLoadingRoot, stopLoadingRoot } from '@/core/store/slices/loading'
import { reportFailure } from '@/data/shared/reportFailure'
import { refreshPins } from './refreshPins'
import { updateServerPin } from './updateServerPin'

/** In milliseconds. If the server answers sooner, no overlay is shown. */
const OVERLAY_DELAY = 400

/** Updates a pin on the server. With `showsOverlay`, a slow update shows the loading overlay. */
export function useUpdatePinPageAPI({ showsOverlay = false } = {}) {
  const dispatch = useAppDispatch()
  return useMutation({
    mutationFn: updateServerPin,
    onMutate: () =>
      showsOverlay ? setTimeout(() => dispatch(startLoadingRoot()), OVERLAY_DELAY) : undefined,
    onError: (error) => reportFailure('usePinPageAPI.useUpdatePinPageAPI', error),
    onSettled: (_answer, _error, _changes, overlay) => {
      clearTimeout(overlay)
      if (showsOverlay) dispatch(stopLoadingRoot())
      refreshPins()
    },
  })
}
