import { useState } from 'react'
import type { ScrollViewProps } from 'react-native'

const STEP = 60

/**
 * How much of a long list is drawn: more of it whenever less than a screen is left below. Each search
 * begins anew.
 */
export function useGrowingCount(length: number, search: string) {
  const [count, setCount] = useState(STEP)
  const [lastSearch, setLastSearch] = useState(search)
  if (search !== lastSearch) {
    setLastSearch(search)
    setCount(STEP)
  }

  const onScroll: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const left = contentSize.height - contentOffset.y - layoutMeasurement.height
    if (count < length && left < layoutMeasurement.height) setCount(count + STEP)
  }

  return { count, onScroll }
}
