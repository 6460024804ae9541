import { AppState, type AppStateStatus } from 'react-native'

export type { AppStateStatus }

/** Reports "active", "background" and "inactive" as they come; call the answer to stop. */
export function listenAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}
