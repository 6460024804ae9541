import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PinTile } from '@/core/types/pinnedPage'
import type { PinAction } from './PinBadge'
import { QuickPinItem } from './QuickPinItem'
import { QuickPinItemEmpty } from './QuickPinItemEmpty'
import { useAnimatedPinRemoval } from './useAnimatedPinRemoval'
import { useIsPinLocked } from './useIsPinLocked'

export interface PinGridProps<Pin extends PinTile> {
  pins: readonly Pin[]
  /** The number of tiles per row. */
  columns?: number
  /** The maximum number of pins. Unused places are shown as empty tiles. */
  slots?: number
  /** Whether to show a single row in which the tiles always fill the width. */
  isFullWidth?: boolean
  emptyContent?: ReactNode
  /** Whether to skip the animation of removed tiles, for example during a search. */
  isStatic?: boolean
  onPress?: (pin: Pin) => void
  /** What the button at the corner of each tile does. Without it, the tiles have no such button. */
  action?: PinAction
  openQuickAccessActions?: (pin: Pin) => void
}

export function PinGrid<Pin extends PinTile>({
  pins,
  columns = 4,
  slots = 0,
  isFullWidth = false,
  emptyContent,
  isStatic,
  onPress,
  action,
  openQuickAccessActions,
}: PinGridProps<Pin>) {
  const isPinLocked = useIsPinLocked()
  const { visiblePins, isBeingRemoved, finishRemoval } = useAnimatedPinRemoval(pins, isStatic)
  const maxTiles = slots || (isFullWidth ? columns : Number.POSITIVE_INFINITY)
  // If the grid is full, show a new pin immediately instead of waiting until the removed pin has
  // disappeared.
  const tiles = visiblePins.length > maxTiles ? pins : visiblePins
  const width = `${100 / (isFullWidth ? Math.min(columns, tiles.length) : columns)}%` as const

  return (
    <View style={styles.tiles}>
      {tiles.map((pin) => (
        <QuickPinItem
          key={pin._id}
          pin={pin}
          width={width}
          hasFixedHeight={!isFullWidth}
          isInactive={isPinLocked(pin)}
          isDeleted={isBeingRemoved(pin)}
          handleRemoveQuickPin={() => finishRemoval(pin)}
          onPress={onPress && (() => onPress(pin))}
          action={action}
          openQuickAccessActions={() => openQuickAccessActions?.(pin)}
        />
      ))}
      {tiles.length === 0 && emptyContent}
      {Array.from({ length: Math.max(0, slots - tiles.length) }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: all empty tiles are the same
        <QuickPinItemEmpty key={index} width={width} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start' },
})
