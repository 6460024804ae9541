import { QueryCache, QueryClient } from '@tanstack/react-query'

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Called once when a query has failed after all retries, even if several screens use it. */
      onError?: (error: Error) => void
    }
  }
}

/**
 * Makes `refetch` send a new request even while the first one is still pending. By default, `cancelRefetch`
 * has no effect until a query has data, so `refetch` could return data from before a change.
 */
class RefetchingQueryCache extends QueryCache {
  override add(query: Parameters<QueryCache['add']>[0]) {
    const fetch = query.fetch.bind(query)
    query.fetch = (options, fetchOptions) => {
      if (fetchOptions?.cancelRefetch && query.state.data === undefined)
        query.cancel({ silent: true })
      return fetch(options, fetchOptions)
    }
    super.add(query)
  }
}

/**
 * The cache of the server's responses. Requests fail immediately without a connection. By default they would
 * be paused, and the screen would keep loading without an error.
 */
export const queryClient = new QueryClient({
  queryCache: new RefetchingQueryCache({ onError: (error, { meta }) => meta?.onError?.(error) }),
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
})
