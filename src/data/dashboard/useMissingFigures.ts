import { notifyManager, type QueryFilters } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { queryClient } from '@/core/server/queryClient'
import { ServerError } from '@/core/server/ServerError'
import { PinPageQueryKeys } from '@/data/pinPage/PinPageQueryKeys'
import { DashboardQueryKeys } from './DashboardQueryKeys'

const HOME = new Set<unknown>([
  ...Object.values(DashboardQueryKeys).map((keyOf) => keyOf('', { from: 0, to: 0 })[0]),
  PinPageQueryKeys.getDashboardQuickPins('')[0],
])

/** Other screens lie below home, and some of them tell of each failure. */
const MISSING: QueryFilters = {
  type: 'active',
  fetchStatus: 'idle',
  predicate: ({ queryKey: [name], state }) =>
    HOME.has(name) && state.status === 'error' && !(state.error instanceof ServerError),
}

const queries = queryClient.getQueryCache()

/** Not while a component is being drawn: the cache also tells of questions that have just come up. */
const follow = (onChange: () => void) => queries.subscribe(notifyManager.batchCalls(onChange))

const findError = () => queries.findAll(MISSING)[0]?.state.error

const retry = () => void queryClient.refetchQueries(MISSING)

/** What the server gave home no answer to: why, until it is asked again, and how to do so. */
export const useMissingFigures = () => ({ error: useSyncExternalStore(follow, findError), retry })
