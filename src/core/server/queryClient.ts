import { QueryClient } from '@tanstack/react-query'

/**
 * What the server answered, for the whole life of the app. A request without a connection fails and
 * says so: kept back until there is one, it would leave its screen waiting without a word.
 */
export const queryClient = new QueryClient({
  defaultOptions: {
    queries: { networkMode: 'always', refetchOnReconnect: true },
    mutations: { networkMode: 'always' },
  },
})
