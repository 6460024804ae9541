import { focusManager } from '@tanstack/react-query'
import type { AppStateStatus } from '@/core/platform/appState'
import { useAppState } from '@/core/platform/useAppState'
import { queryClient } from './queryClient'

const report = (state: AppStateStatus) => focusManager.setFocused(state === 'active')

/** The cache of the server's answers, which reloads what is old when the app comes to the front. */
export function useReactQuery() {
  useAppState(report)
  return { queryClient }
}
