import { useEffect, useEffectEvent, useState } from 'react'
import { navigationRef } from './navigationRef'

const findPlace = () => ({
  screen: navigationRef.getCurrentRoute()?.key,
  /** How many screens lie beneath it. */
  depth: navigationRef.getRootState()?.index ?? 0,
})

/**
 * For what belongs to the screen that is in front when it comes: whether others lie over that screen by
 * now. `onLeave` is called when it is left itself.
 */
export function useCovered(onLeave: () => void) {
  const [place] = useState(findPlace)
  const [isCovered, setIsCovered] = useState(false)

  const follow = useEffectEvent(() => {
    const { screen, depth } = findPlace()
    setIsCovered(depth > place.depth)
    if (depth <= place.depth && screen !== place.screen) onLeave()
  })
  useEffect(() => navigationRef.addListener('state', () => follow()), [])

  return isCovered
}
