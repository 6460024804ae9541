import { useState } from 'react'
import type { ScrollViewProps } from 'react-native'

const COUNT_STEP = 60

/**
 * Returns how many items of a long list to render. The number grows when less than a screen remains
 * below, and is reset by each new search.
 */
export function useRenderedItemCount(length: number, search: string) {
  const [count, setCount] = useState(COUNT_STEP)
  const [lastSearch, setLastSearch] = useState(search)
  if (search !== lastSearch) {
    setLastSearch(search)
    setCount(COUNT_STEP)
  }

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const remainingHeight = contentSize.height - contentOffset.y - layoutMeasurement.height
    if (count < length && remainingHeight < layoutMeasurement.height) setCount(count + COUNT_STEP)
  }

  return { count, onScroll }
}
