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
 * Who asks anew gets an answer from after the question. Of itself the cache sees to that only once there is
 * an answer: it takes a first one that is still on its way for both, though that may be from before a change.
 */
class AnswerCache extends QueryCache {
  override add(query: Parameters<QueryCache['add']>[0]) {
    const fetch = query.fetch.bind(query)
    query.fetch = (options, how) => {
      if (how?.cancelRefetch && query.state.data === undefined) query.cancel({ silent: true })
      return fetch(options, how)
    }
    super.add(query)
  }
}

/**
 * What the server answered, for the whole life of the app. A request without a connection fails and
 * says so: kept back until there is one, it would leave its screen waiting without a word.
 */
export const queryClient = new QueryClient({
  queryCache: new AnswerCache({ onError: (error, { meta }) => meta?.onError?.(error) }),
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
})
