import { queryClient } from '@/core/server/queryClient'

/** Repeats the failed queries of all mounted screens. */
export const retryFailedQueries = () =>
  queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  })
