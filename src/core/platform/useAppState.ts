import { useEffect } from 'react'
import { type AppStateStatus, listenAppState } from './appState'

/** Tells the listener whenever the app comes to the front or leaves it. */
export function useAppState(listener: (state: AppStateStatus) => void) {
  useEffect(() => listenAppState(listener), [listener])
}
