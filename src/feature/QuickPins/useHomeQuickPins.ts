/*
 * Chooses between server data and local pins, and derives the flags for the home screen from the
 * query. A local profile never reports loading or failure.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useRole } from '@/core/session/useRole'
import { retryFailedQueries } from '@/data/dashboard/retryFailedQueries'
import { useGetQuickPinsDashboard } from '@/data/pinPage/useGetQuickPinsDashboard'
import { useLocalPins } from '@/data/pinPage/useLocalPins'

/** Returns the quick pins of a server profile, or the default pins of a local one. */
export function useHomeQuickPins() {
  const isFocused = useIsFocused()
  const { isPaidRole } = useRole()
  const localPins = useLocalPins().filter(({ type }) => type === 'DEFAULT')
  const { data, isFetching, isStale, refetch } = useGetQuickPinsDashboard()

  useEffect(() => {
    // Refreshes old data when the screen gets the focus again. With `cancelRefetch: false`, a
    // request that is already running is kept instead of being restarted.
    if (isFocused && isPaidRole && isStale) refetch({ cancelRefetch: false })
  }, [isFocused, isPaidRole, isStale, refetch])

  return {
    quickPins: isPaidRole ? (data ?? []) : localPins,
    loading: isPaidRole && !data && isFetching,
    hasFailed: isPaidRole && !data && !isFetching,
    onRetry: retryFailedQueries,
    isPaidRole,
  }
}
