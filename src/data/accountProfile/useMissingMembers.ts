import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { AccountProfileQueryKeys } from './AccountProfileQueryKeys'
import { requestMembers } from './useGetAccountProfileSharedAPI'

const PAUSE = 10_000

/**
 * Asks again for members that could not be loaded, until they are there. Forms and the chat only read them
 * in the store: without them nobody could share a bill, and nothing there would say why.
 */
export function useMissingMembers(profileId: string | undefined, isMissing: boolean) {
  const queryClient = useQueryClient()

  useEffect(() => {
    if (!profileId || !isMissing) return
    const key = AccountProfileQueryKeys.getAccountProfileShared(profileId)
    // Past the query, whose screen would lose its "Try again" at every try.
    const askAgain = () =>
      requestMembers(profileId).then(
        (members) => queryClient.setQueryData(key, members),
        () => undefined,
      )
    const timer = setInterval(askAgain, PAUSE)
    return () => clearInterval(timer)
  }, [profileId, isMissing, queryClient])
}
