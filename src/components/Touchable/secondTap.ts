import { shownScreens } from '@/core/navigation/navigationRef'

/** How soon the second tap of a double tap follows at most, and how far from the first one it falls. */
export const DOUBLE_TAP = 500
const REACH = 24

const nowhere: unknown = undefined
let last = {
  time: Number.NEGATIVE_INFINITY,
  x: 0,
  y: 0,
  screens: '',
  modal: nowhere,
  control: nowhere,
}

interface Press {
  nativeEvent?: { pageX?: number; pageY?: number }
}

/**
 * Whether the press is meant for what the first tap has led away from: the next screen, a dialog or an answer
 * has another control there, which would lead back, or say yes. Every press is to be asked about, with the
 * control that it falls on and the modal around that: it may be a first one.
 */
export function isSecondTap(press: Press | undefined, modal: unknown, control: unknown) {
  const { pageX: x, pageY: y } = press?.nativeEvent ?? {}
  // Keys press nowhere.
  if (!x || !y) return false
  const time = performance.now()
  const screens = shownScreens()
  const isDouble = time - last.time < DOUBLE_TAP && Math.hypot(x - last.x, y - last.y) < REACH
  const isSame = screens === last.screens && modal === last.modal && control === last.control
  if (isDouble && !isSame) return true
  last = { time, x, y, screens, modal, control }
  return false
}
