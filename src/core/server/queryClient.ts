import { QueryCache, QueryClient } from '@tanstack/react-query'

declare module '@tanstack/react-query' {
  interface Register {
    queryMeta: {
      /** Called once when a query has failed after all retries, even if several screens use the query. */
      onError?: (error: Error) => void
    }
  }
}

/**
 * Makes `refetch` send a new request even if the first request is still pending. By default, `refetch` would
 * wait for the first request, which may return data from before the user's last change.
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
 * Caches the server's responses. Without a connection, requests fail immediately. By default they would be
 * paused, and the screen would keep loading without showing an error.
 */
export const queryClient = new QueryClient({
  queryCache: new RefetchingQueryCache({ onError: (error, { meta }) => meta?.onError?.(error) }),
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
})
