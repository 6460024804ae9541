import { SCALEHEIGHT } from '@/core/constants/deviceScale'

/** The height of the sheet's header. */
export const HEADER_HEIGHT = SCALEHEIGHT(8)
