import { queryClient } from '@/core/server/queryClient'

/** Asks the server again for all that a screen shows and could not be loaded. */
export const retryFailed = () =>
  queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  })
