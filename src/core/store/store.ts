import { configureCustomStore } from './configureCustomStore'
import { persistStore } from './persistStore'

export const store = configureCustomStore()

export type AppDispatch = typeof store.dispatch

/** Restoring begins here, while the app still loads. */
export const persistor = persistStore(store)
