import { focusManager } from '@tanstack/react-query'
import type { AppStateStatus } from '@/core/platform/appState'
import { useAppState } from '@/core/platform/useAppState'
import { queryClient } from './queryClient'

const updateFocus = (state: AppStateStatus) => focusManager.setFocused(state === 'active')

/** Returns the query client. Outdated data is reloaded when the app returns to the foreground. */
export function useReactQuery() {
  useAppState(updateFocus)
  return { queryClient }
}
