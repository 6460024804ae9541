import { getShownScreenKeys } from '@/core/navigation/navigationRef'

/** Two taps are a double tap if they are at most 500 milliseconds and 24 pixels apart. */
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
 * Detects the unwanted second tap of a double tap. If the first tap has opened a dialog, for example, the
 * second one would press whatever button is now in the same place.
 *
 * Call this function for every press, because it compares each press with the previous one.
 */
export function isUnwantedSecondTap(press: Press | undefined, modal: unknown, control: unknown) {
  const { pageX: x, pageY: y } = press?.nativeEvent ?? {}
  // Presses by keyboard have no position.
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
