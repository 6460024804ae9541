import { normalize, SPACING } from '@/core/constants/deviceScale'

export const WHEEL_ROW = SPACING.SPACING_40
export const WHEEL_ROWS = 5

/** What belongs to the wheels is no wider than they are. */
export const WHEEL_COLUMN = {
  alignSelf: 'center',
  width: '100%',
  maxWidth: normalize(440),
} as const
