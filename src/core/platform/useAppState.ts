import { useEffect } from 'react'
import { type AppStateStatus, listenAppState } from './appState'

/** Calls the listener when the app moves to the foreground or background. */
export function useAppState(listener: (state: AppStateStatus) => void) {
  useEffect(() => listenAppState(listener), [listener])
}
