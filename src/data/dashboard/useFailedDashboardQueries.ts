import { notifyManager, type QueryFilters } from '@tanstack/react-query'
import { useSyncExternalStore } from 'react'
import { queryClient } from '@/core/server/queryClient'
import { ServerError } from '@/core/server/ServerError'
import { PinPageQueryKeys } from '@/data/pinPage/PinPageQueryKeys'
import { DashboardQueryKeys } from './DashboardQueryKeys'

const HOME_QUERY_NAMES = new Set<unknown>([
  ...Object.values(DashboardQueryKeys).map((createKey) => createKey('', { from: 0, to: 0 })[0]),
  PinPageQueryKeys.getDashboardQuickPins('')[0],
])

/**
 * The home screen's queries that got no answer. Queries of other mounted screens are not included, because retrying
 * them may show error toasts.
 */
const UNANSWERED_QUERIES: QueryFilters = {
  type: 'active',
  fetchStatus: 'idle',
  predicate: ({ queryKey: [name], state }) =>
    HOME_QUERY_NAMES.has(name) && state.status === 'error' && !(state.error instanceof ServerError),
}

const queryCache = queryClient.getQueryCache()

/**
 * Delays notifications, because the cache also sends them while a component renders, when React allows no state update.
 */
const subscribe = (onChange: () => void) => queryCache.subscribe(notifyManager.batchCalls(onChange))

const findError = () => queryCache.findAll(UNANSWERED_QUERIES)[0]?.state.error

const retry = () => void queryClient.refetchQueries(UNANSWERED_QUERIES)

/**
 * Returns the error if the server did not answer a query of the home screen, and a function that repeats these queries.
 */
export const useFailedDashboardQueries = () => ({
  error: useSyncExternalStore(subscribe, findError),
  retry,
})
