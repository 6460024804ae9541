import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { useIsInFront } from '@/core/server/useIsInFront'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getChangeCount } from '@/core/store/selectors/dashboard'
import { type RequestStatus, useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'

/** Changes come together: the payments of a message, or one's own and the card that tells of it. */
const PAUSE = 500

interface Shown extends RequestStatus {
  /** What the screen begins with is from before a change. */
  isOld?: boolean
  /** Asks only for what is missing, where that is not all that is shown. */
  retry?: () => void
}

/**
 * Tells a screen that something has changed in the selected ledger on the server: soon while it is seen, and
 * otherwise when it is seen again. A ledger on the device tells of its changes by itself.
 */
export function useServerChanges(
  onChange: () => void,
  { isOld = false, error, isFetching, retry = onChange }: Shown = {},
) {
  const isFocused = useIsFocused()
  const isInFront = useIsInFront()
  const { isPaidRole } = useRole()
  const isFollowing = isFocused && isInFront && isPaidRole

  const changes = useAppSelector(getChangeCount)
  const answered = useRef(isOld ? undefined : changes)
  const answer = useEffectEvent(() => {
    if (changes === answered.current) return
    answered.current = changes
    onChange()
  })

  // Before what a screen shows asks by itself: it would ask twice.
  useLayoutEffect(() => {
    if (isFollowing) answer()
  }, [isFollowing])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change makes the pause begin anew
  useEffect(() => {
    if (!isFollowing) return
    const timer = setTimeout(() => answer(), PAUSE)
    return () => clearTimeout(timer)
  }, [isFollowing, changes])

  useRetryWhenReachable({ error, isFetching }, retry, isFollowing)
}
