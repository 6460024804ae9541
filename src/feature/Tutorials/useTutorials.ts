import { useState } from 'react'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useGetListFeatureAPI } from '@/data/tutorial/useGetListFeatureAPI'
import { findFeatures } from './findFeatures'

/** The features that have a tutorial, searched by their names, and which of their groups are open. */
export function useTutorials() {
  const { data, isFetching, refetch } = useGetListFeatureAPI()
  const [searchText, setSearchText] = useState('')
  const [selectedGroupIndex, setSelectedGroupIndex] = useState([0])

  return {
    searchText,
    setSearchText(text: string) {
      setSearchText(text)
      // A search shows all that it has found.
      const found = text.trim() ? findFeatures(data ?? [], text) : [0]
      setSelectedGroupIndex([...found.keys()])
    },
    selectedGroupIndex,
    onChangeSelectedGroupIndex: (index: number) => () => {
      animateNextLayout()
      setSelectedGroupIndex((open) =>
        open.includes(index) ? open.filter((other) => other !== index) : [...open, index],
      )
    },
    features: findFeatures(data ?? [], searchText),
    loading: !data && isFetching,
    hasFailed: !data && !isFetching,
    onRetry: refetch,
  }
}
