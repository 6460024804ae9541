import { meteorCore } from '@/core/server/meteorCore'
import { configureCustomStore } from './configureCustomStore'
import { persistStore } from './persistStore'

export const store = configureCustomStore(() => meteorCore.logout(persistor.flush()))

export type AppDispatch = typeof store.dispatch

/** Restoring begins here, while the app still loads. */
export const persistor = persistStore(store)
