import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { RealmProvider } from '@/core/database/RealmProvider'
import { queryClient } from '@/core/server/queryClient'
import { persistor, store } from '@/core/store/store'

// Notify components synchronously, so that they render a response before the test continues.
notifyManager.setScheduler((notify) => notify())

// Keep cached data and retry without a delay. Otherwise, timers would outlive the tests.
const { queries, mutations } = queryClient.getDefaultOptions()
queryClient.setDefaultOptions({
  queries: { ...queries, gcTime: Number.POSITIVE_INFINITY, retryDelay: 0 },
  mutations: { ...mutations, gcTime: Number.POSITIVE_INFINITY, retryDelay: 0 },
})

afterAll(() => {
  queryClient.clear()
  return persistor.flush()
})

/** Provides the local database, the store and the query cache, like the app does for its screens. */
export const Providers = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <RealmProvider fallback={null}>
      <Provider store={store}>{children}</Provider>
    </RealmProvider>
  </QueryClientProvider>
)
