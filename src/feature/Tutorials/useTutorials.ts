/*
 * Keeps the search text and the positions of the open groups, and derives the groups from the
 * loaded list at each render. A search can reorder the groups, so each change of the text also
 * sets the open positions anew.
 */
import { useState } from 'react'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useRetryWhenReachable } from '@/data/shared/useRetryWhenReachable'
import { useGetListFeatureAPI } from '@/data/tutorial/useGetListFeatureAPI'
import { searchAndGroupFeatures } from './searchAndGroupFeatures'

/** Provides the tutorials in expandable groups, with a search by name. */
export function useTutorials() {
  const { data, error, isFetching, refetch } = useGetListFeatureAPI()
  useRetryWhenReachable({ error, isFetching }, refetch)
  const [searchText, setSearchText] = useState('')
  const [selectedGroupIndex, setSelectedGroupIndex] = useState([0])

  return {
    searchText,
    setSearchText(text: string) {
      // The state still holds the old text during this call, so the search below uses the
      // argument.
      setSearchText(text)
      // Expand all groups with results.
      const found = text.trim() ? searchAndGroupFeatures(data ?? [], text) : [0]
      // Three groups give the positions 0, 1 and 2, and no results give none. For a blank text,
      // the array `[0]` has the single key 0, which opens the first group.
      setSelectedGroupIndex([...found.keys()])
    },
    selectedGroupIndex,
    onChangeSelectedGroupIndex: (index: number) => () => {
      animateNextLayout()
      setSelectedGroupIndex((open) =>
        open.includes(index) ? open.filter((other) => other !== index) : [...open, index],
      )
    },
    features: searchAndGroupFeatures(data ?? [], searchText),
    loading: !data && isFetching,
    hasFailed: !data && !isFetching,
    onRetry: refetch,
  }
}
