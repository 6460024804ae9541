import { queryClient } from '@/core/server/queryClient'

/** Repeats all failed queries of mounted screens. */
export const retryFailedQueries = () =>
  queryClient.refetchQueries({
    type: 'active',
    predicate: ({ state }) => state.status === 'error',
  })
