import { shownScreens } from '@/core/navigation/navigationRef'

/** How soon the second tap of a double tap follows, and how far from the first one it falls at most. */
const DOUBLE_TAP = 300
const REACH = 24

let last = { time: Number.NEGATIVE_INFINITY, x: 0, y: 0, screens: '', modal: undefined as unknown }

interface Press {
  nativeEvent?: { pageX?: number; pageY?: number }
}

/**
 * Whether the press is meant for what the first tap has led away from: the next screen or a dialog has
 * another button there, which would lead back, or say yes. Every press is to be asked about, with the modal
 * that it falls in: it may be a first one.
 */
export function isSecondTap(press: Press | undefined, modal: unknown) {
  const { pageX: x, pageY: y } = press?.nativeEvent ?? {}
  // Keys press nowhere.
  if (!x || !y) return false
  const time = performance.now()
  const screens = shownScreens()
  const isDouble = time - last.time < DOUBLE_TAP && Math.hypot(x - last.x, y - last.y) < REACH
  if (isDouble && (screens !== last.screens || modal !== last.modal)) return true
  last = { time, x, y, screens, modal }
  return false
}
