import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { deepEqual } from '@/core/utils/deepEqual'
import type { TagSearch } from '@/data/tag/tagsOnDevice'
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
  isShown: boolean
}

/** The tags to choose from: the device's, or the server's for its own profiles. */
export function useProposals({
  isIncome,
  isSendMoney,
  tagsAdded,
  typed,
  isRefused,
  isShown,
}: Proposals) {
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
    isShown,
  })

  const readDevice = useEffectEvent((search: TagSearch) => {
    // They can be read at once; it is only the disk that takes longer.
    createDefaultTagsRealm()
    setOfDevice(getSuggestTagsRealm(search))
  })
  useEffect(() => {
    if (userId) readDevice({ transactionType, addedTags: [], tagText: '' })
  }, [userId, transactionType])

  // A tag that is taken away comes back with the next list, or when no other is left.
  const all = isPaidRole ? (ofServer.data ?? NONE) : ofDevice
  const [proposals, setProposals] = useState(NONE)
  const [followed, setFollowed] = useState({ all: NONE, tagsAdded })
  if (all !== followed.all || !deepEqual(tagsAdded, followed.tagsAdded)) {
    const left = all !== followed.all || tagsAdded.length === 0 ? all : proposals
    setProposals(left.filter(({ name }) => !tagsAdded.includes(name)))
    setFollowed({ all, tagsAdded })
  }

  const searched = useRef('')
  const search = useEffectEvent((tagText: string) => {
    if (isRefused) return
    if (!isPaidRole) {
      setProposals(getSuggestTagsRealm({ transactionType, addedTags: tagsAdded, tagText }))
    } else if (tagText !== searched.current || !ofServer.data) {
      // Who types a tag and adds it at once does not wait for the same list again.
      ofServer.refetch()
    }
    searched.current = tagText
  })
  useEffect(() => {
    if (typed === undefined) return
    const timer = setTimeout(() => search(typed), SEARCH_DELAY)
    return () => clearTimeout(timer)
  }, [typed])

  return { proposals, isLoading: isPaidRole && ofServer.isFetching }
}
