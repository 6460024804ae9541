import { getShownScreenKeys } from '@/core/navigation/navigationRef'

/** The maximum time in milliseconds and the maximum distance between the two taps of a double tap. */
export const DOUBLE_TAP_DURATION = 500
const DOUBLE_TAP_DISTANCE = 24

const none: unknown = undefined
let lastPress = {
  time: Number.NEGATIVE_INFINITY,
  x: 0,
  y: 0,
  screens: '',
  modal: none,
  control: none,
}

interface Press {
  nativeEvent?: { pageX?: number; pageY?: number }
}

/**
 * Returns whether a press is the second tap of a double tap whose first tap has opened something else. It
 * would hit whatever control is now in that place, such as "Yes" in a dialog.
 *
 * Must be called for every press, because it remembers the first tap.
 */
export function isStrayTap(press: Press | undefined, modal: unknown, control: unknown) {
  const { pageX: x, pageY: y } = press?.nativeEvent ?? {}
  // Key presses have no position.
  if (!x || !y) return false
  const time = performance.now()
  const screens = getShownScreenKeys()
  const isDouble =
    time - lastPress.time < DOUBLE_TAP_DURATION &&
    Math.hypot(x - lastPress.x, y - lastPress.y) < DOUBLE_TAP_DISTANCE
  const isSame =
    screens === lastPress.screens && modal === lastPress.modal && control === lastPress.control
  if (isDouble && !isSame) return true
  lastPress = { time, x, y, screens, modal, control }
  return false
}
