/*
 * Builds a fresh store with each call, so that tests can have several side by side.
 */
import { configureStore, createListenerMiddleware } from '@reduxjs/toolkit'
import { rootReducer } from './rootReducer'
import { signOut } from './slices/user'

export function configureCustomStore(onSignOut = () => {}) {
  const listeners = createListenerMiddleware()
  // The effect runs after the reducers have handled `signOut`, so it finds the signed-out state.
  listeners.startListening({ actionCreator: signOut, effect: onSignOut })

  return configureStore({
    reducer: rootReducer,
    middleware: (standard) =>
      standard({ immutableCheck: false, serializableCheck: false }).prepend(listeners.middleware),
    devTools: false,
  })
}
