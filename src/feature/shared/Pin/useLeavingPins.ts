import { useIsFocused } from '@react-navigation/native'
import { useState } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { getSelectedAccountProfileId } from '@/core/store/selectors/accountProfile'
import type { PinTile } from '@/core/types/pinnedPage'
import { deepEqual } from '@/core/utils/deepEqual'

/** Those that are gone keep their places among the others; new ones stand behind them until then. */
function withLeaving<Pin extends PinTile>(shown: readonly Pin[], pins: readonly Pin[]) {
  const present = new Map(pins.map((pin) => [pin._id, pin]))
  if (shown.every(({ _id }) => present.has(_id))) return pins
  const places = new Set(shown.map(({ _id }) => _id))
  return [
    ...shown.map((pin) => present.get(pin._id) ?? pin),
    ...pins.filter(({ _id }) => !places.has(_id)),
  ]
}

/**
 * What a list of pins draws: one that is no longer in it stays until its tile has left, which it does only
 * while somebody looks. Another profile's pins, and a list that `isStill`, take their places at once.
 */
export function useLeavingPins<Pin extends PinTile>(pins: readonly Pin[], isStill = false) {
  const isSeen = useIsFocused()
  const profileId = useAppSelector(getSelectedAccountProfileId)
  const [drawn, setDrawn] = useState({ profileId, pins })

  const isOther = drawn.profileId !== profileId
  const kept = isSeen ? withLeaving(drawn.pins, pins) : drawn.pins
  const shown = isOther || isStill ? pins : kept
  if (isOther || !deepEqual(shown, drawn.pins)) setDrawn({ profileId, pins: shown })

  return {
    shown,
    isLeaving: ({ _id }: PinTile) => !pins.some((pin) => pin._id === _id),
    /** The tile has left. */
    drop: ({ _id }: PinTile) =>
      setDrawn((present) => ({
        ...present,
        pins: present.pins.filter((pin) => pin._id !== _id),
      })),
  }
}
