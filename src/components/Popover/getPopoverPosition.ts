import { SPACING } from '@/core/constants/deviceScale'

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

/** The space between the button and the card. */
const GAP = SPACING.SPACING_4

/**
 * Returns the position of a popover: below its button or, if it does not fit there, on the side with more
 * space.
 */
export function getPopoverPosition(
  anchor: Box,
  card: { width: number; height: number },
  bounds: Box,
) {
  const below = anchor.y + anchor.height + GAP
  const heightBelow = bounds.y + bounds.height - below
  const heightAbove = anchor.y - GAP - bounds.y
  const isBelow = card.height <= heightBelow || heightBelow >= heightAbove
  const maxHeight = isBelow ? heightBelow : heightAbove

  const isOnRight = anchor.x + anchor.width / 2 > bounds.x + bounds.width / 2
  const left = isOnRight ? anchor.x + anchor.width - card.width : anchor.x
  return {
    left: Math.max(bounds.x, Math.min(left, bounds.x + bounds.width - card.width)),
    top: isBelow ? below : anchor.y - GAP - Math.min(card.height, maxHeight),
    maxHeight,
  }
}
