import { useEffect } from 'react'
import { LoadingProviderRef } from '@/components/overlays/references'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { getLoadingRoot } from '@/core/store/selectors/loading'
import { stopLoadingRoot } from '@/core/store/slices/loading'

/** An operation that forgets to end its loading must not lock the app for ever. */
const LONGEST_LOADING = 15_000

export function useLoadingOverlay() {
  const dispatch = useAppDispatch()
  const isLoading = useAppSelector(getLoadingRoot)

  useEffect(() => {
    if (!isLoading) return
    LoadingProviderRef.current?.show()
    const watchdog = setTimeout(() => dispatch(stopLoadingRoot()), LONGEST_LOADING)
    return () => {
      clearTimeout(watchdog)
      LoadingProviderRef.current?.hide()
    }
  }, [isLoading, dispatch])
}
