import { useEffect, useEffectEvent, useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { deepEqual } from '@/core/utils/deepEqual'
import { useGetSuggestTagsByUserId } from '@/data/tag/useGetSuggestTagsByUserId'
import { useTagAPI } from '@/data/tag/useTagAPI'

/** A search waits for a pause in the typing. */
const SEARCH_DELAY = 300

type Tags = readonly { name: string }[]

const NONE: Tags = []

interface Proposals {
  isIncome: boolean
  isSendMoney: boolean
  tagsAdded: readonly string[]
  /** Undefined until something is typed. */
  typed?: string
  /** What is typed cannot be a tag. */
  isRefused: boolean
}

/** The tags to choose from: the device's, or the server's for its own profiles. */
export function useProposals({ isIncome, isSendMoney, tagsAdded, typed, isRefused }: Proposals) {
  const { isPaidRole } = useRole()
  const userId = useAppSelector(getUserInfo)?._id
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { createDefaultTagsRealm, getSuggestTagsRealm } = useTagAPI()
  const transactionType = isIncome ? 'INCOME' : 'EXPENSE'
  const groupType = isSendMoney ? 'SEND_MONEY' : 'GROUP_EXPENSE'

  const [ofDevice, setOfDevice] = useState(NONE)
  const ofServer = useGetSuggestTagsByUserId({
    userId,
    searchText: typed ?? '',
    transactionType: isGroup ? groupType : transactionType,
  })

  const readDevice = useEffectEvent(() => {
    // Its records are there at once; the device's catalogue also serves the profiles to come.
    createDefaultTagsRealm()
    if (!isPaidRole) {
      setOfDevice(getSuggestTagsRealm({ transactionType, addedTags: [], tagText: '' }))
    }
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads anew when one of these changes
  useEffect(() => {
    if (userId) readDevice()
  }, [userId, transactionType, isPaidRole])

  // A tag that is taken away comes back with the next list, or when no other is left.
  const all = isPaidRole ? (ofServer.data ?? NONE) : ofDevice
  const [proposals, setProposals] = useState(NONE)
  const [followed, setFollowed] = useState({ all: NONE, tagsAdded })
  if (all !== followed.all || !deepEqual(tagsAdded, followed.tagsAdded)) {
    const left = all !== followed.all || tagsAdded.length === 0 ? all : proposals
    setProposals(left.filter(({ name }) => !tagsAdded.includes(name)))
    setFollowed({ all, tagsAdded })
  }

  const search = useEffectEvent((tagText: string) => {
    if (isRefused) return
    if (isPaidRole) ofServer.refetch()
    else setProposals(getSuggestTagsRealm({ transactionType, addedTags: tagsAdded, tagText }))
  })
  useEffect(() => {
    if (typed === undefined) return
    const timer = setTimeout(() => search(typed), SEARCH_DELAY)
    return () => clearTimeout(timer)
  }, [typed])

  return { proposals, isLoading: isPaidRole && ofServer.isFetching }
}
