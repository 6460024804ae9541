import { SPACING } from '@/core/constants/deviceScale'

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

const GAP = SPACING.SPACING_4

/**
 * Returns the position of a popover: below its button or, if it does not fit there, on the side with more
 * space.
 */
export function getPopoverPosition(
  button: Box,
  card: { width: number; height: number },
  availableArea: Box,
) {
  const below = button.y + button.height + GAP
  const heightBelow = availableArea.y + availableArea.height - below
  const heightAbove = button.y - GAP - availableArea.y
  const isBelow = card.height <= heightBelow || heightBelow >= heightAbove
  const maxHeight = isBelow ? heightBelow : heightAbove

  const isOnRight = button.x + button.width / 2 > availableArea.x + availableArea.width / 2
  const left = isOnRight ? button.x + button.width - card.width : button.x
  return {
    left: Math.max(
      availableArea.x,
      Math.min(left, availableArea.x + availableArea.width - card.width),
    ),
    top: isBelow ? below : button.y - GAP - Math.min(card.height, maxHeight),
    maxHeight,
  }
}
