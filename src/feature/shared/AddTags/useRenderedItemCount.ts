import { useState } from 'react'
import type { ScrollViewProps } from 'react-native'

const COUNT_STEP = 60

/**
 * Returns the number of items to render in a long list. Increases the number when the user scrolls
 * towards the end, and resets it for each new search.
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
