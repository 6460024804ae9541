/*
 * Checks the placement with fixed boxes: alignment, choice of side, clamping to the area and the
 * height limit.
 */
import { getPopoverPosition } from './getPopoverPosition'

/**
 * Spans x from 8 to 352 and y from 8 to 632. Its centre at x = 180 decides which edge the card
 * aligns with.
 */
const ROOM = { x: 8, y: 8, width: 344, height: 624 }
const CARD = { width: 200, height: 240 }

test.each([
  [
    'below the button, aligned with its left edge',
    { x: 20, y: 100, width: 80, height: 50 },
    20,
    'below',
  ],
  [
    'aligned with the right edge of a button on the right',
    { x: 260, y: 100, width: 80, height: 50 },
    140,
    'below',
  ],
  ['above a button at the bottom', { x: 20, y: 560, width: 80, height: 50 }, 20, 'above'],
  [
    'inside the window even if the button is not',
    { x: -30, y: 100, width: 80, height: 50 },
    8,
    'below',
  ],
])('places the popover %s', (_, anchor, left, side) => {
  const place = getPopoverPosition(anchor, CARD, ROOM)
  expect(place.left).toBe(left)
  if (side === 'below') expect(place.top).toBeGreaterThanOrEqual(anchor.y + anchor.height)
  else expect(place.top + CARD.height).toBeLessThanOrEqual(anchor.y)
})

test('limits the height to the larger side if the card fits nowhere', () => {
  // Below the button 182 units remain and above it 392, each less the gap, so the card goes above.
  const { top, maxHeight } = getPopoverPosition(
    { x: 20, y: 400, width: 80, height: 50 },
    { width: 200, height: 900 },
    ROOM,
  )
  expect(top).toBe(ROOM.y)
  expect(top + maxHeight).toBeLessThanOrEqual(400)
})
