import { useEffect, useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useGetTransactionsTagsFilter } from '@/data/tag/useGetTransactionsTagsFilter'
import { useTagAPI } from '@/data/tag/useTagAPI'

/**
 * Returns the names of the profile's tags for the filter. Loads them again each time the filter
 * opens.
 */
export function useProfileTags(isGroup: boolean): readonly string[] {
  const { isPaidRole } = useRole()
  const { getPriorityTagsRealm } = useTagAPI()
  const [localTags] = useState(() =>
    isPaidRole ? [] : getPriorityTagsRealm().map(({ name }) => name),
  )
  const { data, refetch } = useGetTransactionsTagsFilter({ isGroup })

  useEffect(() => {
    if (isPaidRole) refetch()
  }, [isPaidRole, refetch])

  return isPaidRole ? (data?.tags ?? []) : localTags
}
