import { configureStore, createListenerMiddleware } from '@reduxjs/toolkit'
import { meteorCore } from '@/core/server/meteorCore'
import { rootReducer } from './rootReducer'
import { signOut } from './slices/user'

export function configureCustomStore() {
  const listeners = createListenerMiddleware()
  listeners.startListening({ actionCreator: signOut, effect: () => meteorCore.logout() })

  return configureStore({
    reducer: rootReducer,
    middleware: (standard) =>
      standard({ immutableCheck: false, serializableCheck: false }).prepend(listeners.middleware),
    devTools: false,
  })
}
