import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { RealmProvider } from '@/core/database/RealmProvider'
import { store } from '@/core/store/store'

// What a request changes is drawn before the test goes on.
notifyManager.setScheduler((tell) => tell())

/** Forgets nothing by itself: its timers would outlive the tests. */
const queryClient = new QueryClient({ defaultOptions: { mutations: { gcTime: Infinity } } })

/** What the app puts around its screens: the local database, the store and the query cache. */
export const Providers = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <RealmProvider fallback={null}>
      <Provider store={store}>{children}</Provider>
    </RealmProvider>
  </QueryClientProvider>
)
