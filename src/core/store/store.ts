import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { configureCustomStore } from './configureCustomStore'
import { persistStore } from './persistStore'

export const store = configureCustomStore(() => {
  // Remove the token from later requests. Responses to earlier requests are then ignored.
  client.setHeader('authorization', '')
  meteorCore.logout(persistor.flush())
})

export type AppDispatch = typeof store.dispatch

/** Starts loading the saved state into the store as soon as this module is imported. */
export const persistor = persistStore(store)
