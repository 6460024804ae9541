import { pxScale } from '@/core/constants/deviceScale'

/** Less in a low window, so that the amount above stays in sight. */
export const TABLET_KEYPAD_HEIGHT = Math.min(390, pxScale.hp(390))
