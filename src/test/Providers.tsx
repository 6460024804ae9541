import { notifyManager, QueryClientProvider } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { RealmProvider } from '@/core/database/RealmProvider'
import { queryClient } from '@/core/server/queryClient'
import { persistor, store } from '@/core/store/store'

// What a request changes is drawn before the test goes on.
notifyManager.setScheduler((tell) => tell())

// Forgets nothing by itself and repeats at once: its timers would outlive the tests.
const { queries, mutations } = queryClient.getDefaultOptions()
queryClient.setDefaultOptions({
  queries: { ...queries, gcTime: Number.POSITIVE_INFINITY, retryDelay: 0 },
  mutations: { ...mutations, gcTime: Number.POSITIVE_INFINITY, retryDelay: 0 },
})

afterAll(() => {
  queryClient.clear()
  return persistor.flush()
})

/** What the app puts around its screens: the local database, the store and the query cache. */
export const Providers = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <RealmProvider fallback={null}>
      <Provider store={store}>{children}</Provider>
    </RealmProvider>
  </QueryClientProvider>
)
