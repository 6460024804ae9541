import { SCREEN_HEIGHT, SPACING } from '@/core/constants/deviceScale'

const LOWER = { opacity: 0, translateY: SPACING.SPACING_40, scale: 1 }
const FADED = { opacity: 0, translateY: 0, scale: 1 }
const BELOW_SCREEN = { opacity: 1, translateY: SCREEN_HEIGHT, scale: 1 }
const SMALLER = { opacity: 0, translateY: 0, scale: 0.85 }

/**
 * The position and opacity of a hidden modal. The modal moves from this state when it opens, or to it when it
 * closes.
 */
export const HIDDEN_STATES = {
  fadeInUp: LOWER,
  fadeOutDown: LOWER,
  fadeIn: FADED,
  fadeOut: FADED,
  slideInUp: BELOW_SCREEN,
  slideOutDown: BELOW_SCREEN,
  zoomIn: SMALLER,
  zoomOut: SMALLER,
}

export type ModalAnimation = keyof typeof HIDDEN_STATES

export const ENTER_DURATION = 260
export const EXIT_DURATION = 200
