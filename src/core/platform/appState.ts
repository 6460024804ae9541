import { AppState, type AppStateStatus } from 'react-native'

export type { AppStateStatus }

/** Calls the listener when the app state changes. Returns a function that removes the listener. */
export function subscribeToAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}
