import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useRole } from '@/core/session/useRole'
import { retryFailed } from '@/data/dashboard/retryFailed'
import { useGetQuickPinsDashboard } from '@/data/pinPage/useGetQuickPinsDashboard'
import { usePinsRealm } from '@/data/pinPage/usePinsRealm'

/** The pins that home shows: the chosen ones of a server's profile, the default ones of the device's. */
export function useHomeQuickPins() {
  const isSeen = useIsFocused()
  const { isPaidRole } = useRole()
  const onDevice = usePinsRealm().filter(({ type }) => type === 'DEFAULT')
  const { data, isFetching, isStale, refetch } = useGetQuickPinsDashboard()

  useEffect(() => {
    if (isSeen && isPaidRole && isStale) refetch({ cancelRefetch: false })
  }, [isSeen, isPaidRole, isStale, refetch])

  return {
    quickPins: isPaidRole ? (data ?? []) : onDevice,
    loading: isPaidRole && !data && isFetching,
    /** Another try may get them. */
    hasFailed: isPaidRole && !data && !isFetching,
    onRetry: retryFailed,
    isPaidRole,
  }
}
