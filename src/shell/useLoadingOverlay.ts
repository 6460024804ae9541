import { useEffect } from 'react'
import { LoadingProviderRef } from '@/components/overlays/references'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { stopLoadingRoot } from '@/core/store/slices/loading'

/**
 * In milliseconds. Hides the overlay after this time, because an operation that never ends would block the
 * app.
 */
const MAX_LOADING_TIME = 15_000

/** Shows the loading overlay while an operation is marked as running in the store. */
export function useLoadingOverlay() {
  const dispatch = useAppDispatch()
  const isLoading = useAppSelector(getLoadingRoot)

  useEffect(() => {
    if (!isLoading) return
    LoadingProviderRef.current?.show()
    const timeout = setTimeout(() => dispatch(stopLoadingRoot()), MAX_LOADING_TIME)
    return () => {
      clearTimeout(timeout)
      LoadingProviderRef.current?.hide()
    }
  }, [isLoading, dispatch])
}
