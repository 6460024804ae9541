import { client } from '@/core/server/client'
import { meteorCore } from '@/core/server/meteorCore'
import { configureCustomStore } from './configureCustomStore'
import { persistStore } from './persistStore'

export const store = configureCustomStore(() => {
  // Without the token, later requests are not sent as this user, and late responses are ignored.
  client.setHeader('authorization', '')
  meteorCore.logout(persistor.flush())
})

export type AppDispatch = typeof store.dispatch

/** Starts restoring the saved state as soon as this module is imported. */
export const persistor = persistStore(store)
