import { SCALEHEIGHT } from '@/core/constants/deviceScale'

/** Panels that fill the screen leave this much room for the sheet's header. */
export const HEADER_HEIGHT = SCALEHEIGHT(8)
