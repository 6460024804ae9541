import DeviceScale, { normalize, SPACING } from '@/core/constants/deviceScale'

/** The height of the row of buttons. */
export const FOOTER_BUTTON_HEIGHT = DeviceScale.isTablet() ? normalize(76) : SPACING.SPACING_56
