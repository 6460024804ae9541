import { useEffect, useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useGetTransactionsTagsFilter } from '@/data/tag/useGetTransactionsTagsFilter'
import { useTagAPI } from '@/data/tag/useTagAPI'

/** The names of the tags to choose from, as they are when the sheet opens. */
export function useKnownTags(isGroup: boolean): readonly string[] {
  const { isPaidRole } = useRole()
  const { getPriorityTagsRealm } = useTagAPI()
  const [tagsOnDevice] = useState(() =>
    isPaidRole ? [] : getPriorityTagsRealm().map(({ name }) => name),
  )
  const { data, refetch } = useGetTransactionsTagsFilter({ isGroup })

  useEffect(() => {
    if (isPaidRole) refetch()
  }, [isPaidRole, refetch])

  return isPaidRole ? (data?.tags ?? []) : tagsOnDevice
}
