import { SPACING } from '@/core/constants/deviceScale'

export interface Box {
  x: number
  y: number
  width: number
  height: number
}

/** Between the button and the card. */
const GAP = SPACING.SPACING_4

/** Where a card goes that belongs to a button: under it, or over it where there is more room. */
export function popoverPlace(anchor: Box, card: { width: number; height: number }, room: Box) {
  const below = anchor.y + anchor.height + GAP
  const roomBelow = room.y + room.height - below
  const roomAbove = anchor.y - GAP - room.y
  const isBelow = card.height <= roomBelow || roomBelow >= roomAbove
  const maxHeight = isBelow ? roomBelow : roomAbove

  const isAtRight = anchor.x + anchor.width / 2 > room.x + room.width / 2
  const left = isAtRight ? anchor.x + anchor.width - card.width : anchor.x
  return {
    left: Math.max(room.x, Math.min(left, room.x + room.width - card.width)),
    top: isBelow ? below : anchor.y - GAP - Math.min(card.height, maxHeight),
    maxHeight,
  }
}
