import { SCALEHEIGHT } from '@/core/constants/deviceScale'

/** The height that full-screen panels reserve for the sheet's header. */
export const HEADER_HEIGHT = SCALEHEIGHT(8)
