import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { useIsAppFocused } from '@/core/server/useIsAppFocused'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getTransactionChangeCount } from '@/core/store/selectors/dashboard'
import { type RequestStatus, useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'

/** In milliseconds. Several changes often arrive together, for example when one message records several payments. */
const DEBOUNCE_TIME = 500

interface ScreenState extends RequestStatus {
  /** Whether the screen's data is already outdated when the screen opens. */
  isOld?: boolean
  /** Called when the server can be reached again after a failed request. Defaults to `onChange`. */
  retry?: () => void
}

/**
 * Calls `onChange` when the selected profile's data has changed on the server. If the screen is hidden, waits until it
 * is visible again. Ignores profiles on the device, because their hooks re-render after each change.
 */
export function useServerChangeListener(
  onChange: () => void,
  { isOld: isOutdatedOnOpen = false, error, isFetching, retry = onChange }: ScreenState = {},
) {
  const isFocused = useIsFocused()
  const isInFront = useIsAppFocused()
  const { isPaidRole } = useRole()
  const isVisible = isFocused && isInFront && isPaidRole

  const changes = useAppSelector(getTransactionChangeCount)
  const handledChanges = useRef(isOutdatedOnOpen ? undefined : changes)
  const handleChanges = useEffectEvent(() => {
    if (changes === handledChanges.current) return
    handledChanges.current = changes
    onChange()
  })

  // Use a layout effect, which runs before the screen's own queries. Otherwise, they would load the data a second time.
  useLayoutEffect(() => {
    if (isVisible) handleChanges()
  }, [isVisible])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each change restarts the timer
  useEffect(() => {
    if (!isVisible) return
    const timer = setTimeout(() => handleChanges(), DEBOUNCE_TIME)
    return () => clearTimeout(timer)
  }, [isVisible, changes])

  useRetryWhenReachable({ error, isFetching }, retry, isVisible)
}
