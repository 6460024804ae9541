import { normalize, SPACING } from '@/core/constants/deviceScale'

export const WHEEL_ROW_HEIGHT = SPACING.SPACING_40
export const VISIBLE_WHEEL_ROWS = 5

/** Limits the width of the wheels and the buttons below them. */
export const WHEEL_COLUMN = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: normalize(440),
} as const
