import { useEffect } from 'react'
import { type AppStateStatus, subscribeToAppState } from './appState'

/** Calls the listener when the app moves to the foreground or background. */
export function useAppState(listener: (state: AppStateStatus) => void) {
  useEffect(() => subscribeToAppState(listener), [listener])
}
