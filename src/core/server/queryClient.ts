import { QueryCache, QueryClient } from '@tanstack/react-query'

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Called once when a query has failed for good, however many screens show it. */
      onError?: (error: Error) => void
    }
  }
}

/**
 * What the server answered, for the whole life of the app. A request without a connection fails and
 * says so: kept back until there is one, it would leave its screen waiting without a word.
 */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: (error, { meta }) => meta?.onError?.(error) }),
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
})
