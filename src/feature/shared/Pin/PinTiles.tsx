import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useRole } from '@/core/session/useRole'
import type { PinTile } from '@/core/types/pinnedPage'
import { needsMembership } from './needsMembership'
import type { PinAction } from './PinBadge'
import { QuickPinItem } from './QuickPinItem'
import { QuickPinItemEmpty } from './QuickPinItemEmpty'
import { useLeavingPins } from './useLeavingPins'

export interface PinTilesProps<Pin extends PinTile> {
  pins: readonly Pin[]
  /** How many stand in a row. */
  columns?: number
  /** How many there is room for: what is left of it is shown. */
  slots?: number
  /** One row, in which fewer pins take the whole width. */
  isSpread?: boolean
  /** Stands in the place of no pins. */
  empty?: ReactNode
  /** Tiles come and go without a movement, as in a list that is searched. */
  isStill?: boolean
  onPress?: (pin: Pin) => void
  /** Of the badge on each tile. */
  action?: PinAction
  openQuickAccessActions?: (pin: Pin) => void
}

/** Pins as tiles in rows. */
export function PinTiles<Pin extends PinTile>({
  pins,
  columns = 4,
  slots = 0,
  isSpread = false,
  empty,
  isStill,
  onPress,
  action,
  openQuickAccessActions,
}: PinTilesProps<Pin>) {
  const { isUserNotInProfile } = useRole()
  const { shown, isLeaving, drop } = useLeavingPins(pins, isStill)
  const room = slots || (isSpread ? columns : Number.POSITIVE_INFINITY)
  // The next one takes the place of one that is just leaving.
  const tiles = shown.length > room ? pins : shown
  const width = `${100 / (isSpread ? Math.min(columns, tiles.length) : columns)}%` as const

  return (
    <View style={styles.tiles}>
      {tiles.map((pin) => (
        <QuickPinItem
          key={pin._id}
          pin={pin}
          width={width}
          isInactive={isUserNotInProfile && needsMembership(pin)}
          isDeleted={isLeaving(pin)}
          handleRemoveQuickPin={() => drop(pin)}
          onPress={onPress && (() => onPress(pin))}
          action={action}
          openQuickAccessActions={() => openQuickAccessActions?.(pin)}
        />
      ))}
      {tiles.length === 0 && empty}
      {Array.from({ length: Math.max(0, slots - tiles.length) }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one empty place is like the other
        <QuickPinItemEmpty key={index} width={width} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
})
