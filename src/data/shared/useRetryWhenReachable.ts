import { useEffect, useEffectEvent } from 'react'
import { meteorCore } from '@/core/server/meteorCore'
import { ServerError } from '@/core/server/ServerError'
import { useIsAppFocused } from '@/core/server/useIsAppFocused'

/** The interval in milliseconds between two checks whether the server can be reached again. */
const CHECK_INTERVAL = 10_000

export interface RequestStatus {
  error?: Error | null
  isFetching?: boolean
}

/**
 * Repeats a request that got no answer, as soon as the server can be reached again. Does not repeat a request that the
 * server has refused.
 */
export function useRetryWhenReachable(
  { error, isFetching = false }: RequestStatus,
  retry: () => void,
  isEnabled = true,
) {
  const isInFront = useIsAppFocused()
  const isUnanswered = !isFetching && Boolean(error) && !(error instanceof ServerError)
  const isWaiting = isEnabled && isInFront && isUnanswered
  const repeatRequest = useEffectEvent(retry)

  useEffect(() => {
    if (!isWaiting) return
    let isOver = false
    const timer = setInterval(async () => {
      if ((await meteorCore.client.isAlive()) && !isOver) repeatRequest()
    }, CHECK_INTERVAL)
    return () => {
      isOver = true
      clearInterval(timer)
    }
  }, [isWaiting])
}
