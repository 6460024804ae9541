import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react'
import { useIsAppFocused } from '@/core/server/useIsAppFocused'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getTransactionChangeCount } from '@/core/store/selectors/dashboard'
import { type RequestStatus, useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'

/** In milliseconds. Changes often come in groups, such as several payments from one message. */
const DEBOUNCE_TIME = 500

interface ScreenState extends RequestStatus {
  /** Whether the screen opens with data from before a change. */
  isOld?: boolean
  /** Loads only the missing data. By default, `onChange` is called to load everything. */
  retry?: () => void
}

/**
 * Calls `onChange` after the selected profile has changed on the server: shortly after the change if the screen is
 * visible, otherwise when it is shown again. Ignores profiles on the device, whose hooks follow changes themselves.
 */
export function useServerChangeListener(
  onChange: () => void,
  { isOld = false, error, isFetching, retry = onChange }: ScreenState = {},
) {
  const isFocused = useIsFocused()
  const isInFront = useIsAppFocused()
  const { isPaidRole } = useRole()
  const isVisible = isFocused && isInFront && isPaidRole

  const changes = useAppSelector(getTransactionChangeCount)
  const handledChanges = useRef(isOld ? undefined : changes)
  const handleChanges = useEffectEvent(() => {
    if (changes === handledChanges.current) return
    handledChanges.current = changes
    onChange()
  })

  // This must run before the screen's own queries, or they would load the data a second time.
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
