import { SPACING } from '@/core/constants/deviceScale'

export const WHEEL_ROW = SPACING.SPACING_40
export const WHEEL_ROWS = 5
