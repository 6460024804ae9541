import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useRole } from '@/core/session/useRole'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfile } from '@/core/store/selectors/accountProfile'
import { getUserInfo } from '@/core/store/selectors/user'
import { deepEqual } from '@/core/utils/deepEqual'
import type { TagSearch } from '@/data/tag/tagsOnDevice'
import { useGetSuggestTagsByUserId } from '@/data/tag/useGetSuggestTagsByUserId'
import { useTagAPI } from '@/data/tag/useTagAPI'

/** The debounce delay in milliseconds. */
const SEARCH_DELAY = 300

type Tags = readonly { name: string }[]

const NONE: Tags = []

interface SuggestionOptions {
  isIncome: boolean
  isSendMoney: boolean
  tagsAdded: readonly string[]
  typedText?: string
  /** Whether the typed text is not a valid tag. */
  hasError: boolean
  isShown: boolean
}

/**
 * Returns the tags to suggest. Shared profiles load them from the server, and other profiles from
 * the device.
 */
export function useSuggestedTags({
  isIncome,
  isSendMoney,
  tagsAdded,
  typedText,
  hasError,
  isShown,
}: SuggestionOptions) {
  const { isPaidRole } = useRole()
  const userId = useAppSelector(getUserInfo)?._id
  const isGroup = useAppSelector(getSelectedAccountProfile)?.profileType === 'GROUP'
  const { createDefaultTagsRealm, getSuggestTagsRealm } = useTagAPI()
  const transactionType = isIncome ? 'INCOME' : 'EXPENSE'
  const groupType = isSendMoney ? 'SEND_MONEY' : 'GROUP_EXPENSE'

  const [localTags, setLocalTags] = useState(NONE)
  const serverTags = useGetSuggestTagsByUserId({
    userId,
    searchText: typedText ?? '',
    transactionType: isGroup ? groupType : transactionType,
    isShown,
  })

  const loadLocalTags = useEffectEvent((search: TagSearch) => {
    // Creating the default tags makes them available immediately. They are saved later.
    createDefaultTagsRealm()
    setLocalTags(getSuggestTagsRealm(search))
  })
  useEffect(() => {
    if (userId) loadLocalTags({ transactionType, addedTags: [], tagText: '' })
  }, [userId, transactionType])

  // If the user removes a tag, it reappears in the next list of suggestions, or when no added tags
  // are left.
  const allTags = isPaidRole ? (serverTags.data ?? NONE) : localTags
  const [suggestions, setSuggestions] = useState(NONE)
  const [previous, setPrevious] = useState({ all: NONE, tagsAdded })
  if (allTags !== previous.all || !deepEqual(tagsAdded, previous.tagsAdded)) {
    const candidates = allTags !== previous.all || tagsAdded.length === 0 ? allTags : suggestions
    setSuggestions(candidates.filter(({ name }) => !tagsAdded.includes(name)))
    setPrevious({ all: allTags, tagsAdded })
  }

  const lastSearch = useRef('')
  const searchTags = useEffectEvent((tagText: string) => {
    if (hasError) return
    if (!isPaidRole) {
      setSuggestions(getSuggestTagsRealm({ transactionType, addedTags: tagsAdded, tagText }))
    } else if (tagText !== lastSearch.current || !serverTags.data) {
      // If the user types a tag and adds it within the delay, the text has not changed. Skip the
      // search then.
      serverTags.refetch()
    }
    lastSearch.current = tagText
  })
  useEffect(() => {
    if (typedText === undefined) return
    const timer = setTimeout(() => searchTags(typedText), SEARCH_DELAY)
    return () => clearTimeout(timer)
  }, [typedText])

  return { suggestions, isLoading: isPaidRole && serverTags.isFetching }
}
