import { notifyManager } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { queryClient } from '@/core/server/queryClient'
import { ServerError } from '@/core/server/ServerError'

const queries = queryClient.getQueryCache()

/** Not while a component is being drawn: the cache also tells of questions that have just come up. */
const follow = (onChange: () => void) => queries.subscribe(notifyManager.batchCalls(onChange))

const findUnanswered = () =>
  queries.findAll({
    type: 'active',
    fetchStatus: 'idle',
    predicate: ({ state }) => state.status === 'error' && !(state.error instanceof ServerError),
  })[0]?.state.error

/** The failure of something that is shown and that the server gave no answer to; none while it is asked again. */
export const useUnanswered = () => useSyncExternalStore(follow, findUnanswered)
