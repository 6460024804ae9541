import { useState } from 'react'
import type { ScrollViewProps } from 'react-native'

const COUNT_STEP = 60

/**
 * Returns the number of items to render in a long list. Increases the number when the user scrolls
 * towards the end, and resets it for each new search.
 */
export function useRenderedItemCount(itemCount: number, searchText: string) {
  const [count, setCount] = useState(COUNT_STEP)
  const [previousSearchText, setPreviousSearchText] = useState(searchText)
  if (searchText !== previousSearchText) {
    setPreviousSearchText(searchText)
    setCount(COUNT_STEP)
  }

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const remainingHeight = contentSize.height - contentOffset.y - layoutMeasurement.height
    if (count < itemCount && remainingHeight < layoutMeasurement.height)
      setCount(count + COUNT_STEP)
  }

  return { count, onScroll }
}
