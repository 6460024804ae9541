import { useEffect, useEffectEvent, useState } from 'react'
import { navigationRef } from './navigationRef'

const getPosition = () => ({
  screen: navigationRef.getCurrentRoute()?.key,
  /** The number of screens below it. */
  depth: navigationRef.getRootState()?.index ?? 0,
})

/**
 * Returns whether other screens have opened above the one that was visible when the component mounted.
 * Calls `onLeave` when that screen is closed or replaced.
 */
export function useIsScreenCovered(onLeave: () => void) {
  const [initialPosition] = useState(getPosition)
  const [isCovered, setIsCovered] = useState(false)

  const updatePosition = useEffectEvent(() => {
    const { screen, depth } = getPosition()
    setIsCovered(depth > initialPosition.depth)
    if (depth <= initialPosition.depth && screen !== initialPosition.screen) onLeave()
  })
  useEffect(() => navigationRef.addListener('state', () => updatePosition()), [])

  return isCovered
}
