import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { PinTile } from '@/core/types/pinnedPage'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * Adds new pins at the end, and keeps removed pins at their positions until they have disappeared.
 */
function mergeRemovedPins<Pin extends PinTile>(visiblePins: readonly Pin[], pins: readonly Pin[]) {
  const currentPins = new Map(pins.map((pin) => [pin._id, pin]))
  if (visiblePins.every(({ _id }) => currentPins.has(_id))) return pins
  const visibleIds = new Set(visiblePins.map(({ _id }) => _id))
  return [
    ...visiblePins.map((pin) => currentPins.get(pin._id) ?? pin),
    ...pins.filter(({ _id }) => !visibleIds.has(_id)),
  ]
}

/**
 * Returns the pins to render. A removed pin stays in the list until the animation of its tile has
 * ended. The animation starts when the screen is visible. There is none after a change of the
 * profile, or if `isStatic` is set.
 */
export function useAnimatedPinRemoval<Pin extends PinTile>(pins: readonly Pin[], isStatic = false) {
  const isFocused = useIsFocused()
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const [rendered, setRendered] = useState({ profileId, pins })

  const hasOtherProfile = rendered.profileId !== profileId
  const pinsWithRemoved = isFocused ? mergeRemovedPins(rendered.pins, pins) : rendered.pins
  const visiblePins = hasOtherProfile || isStatic ? pins : pinsWithRemoved
  if (hasOtherProfile || !deepEqual(visiblePins, rendered.pins)) {
    setRendered({ profileId, pins: visiblePins })
  }

  return {
    visiblePins,
    isBeingRemoved: ({ _id }: PinTile) => !pins.some((pin) => pin._id === _id),
    /** Call this when the animation of a removed pin has ended. */
    finishRemoval: ({ _id }: PinTile) =>
      setRendered((current) => ({
        ...current,
        pins: current.pins.filter((pin) => pin._id !== _id),
      })),
  }
}
