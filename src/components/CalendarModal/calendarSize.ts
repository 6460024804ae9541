import { SPACING } from '@/core/constants/deviceScale'

export const TITLE_HEIGHT = SPACING.SPACING_40
export const WEEKDAYS_HEIGHT = SPACING.SPACING_28
export const DAY_HEIGHT = SPACING.SPACING_40

/** The month and the wheel take the same room, so that the panel stands still when they swap. */
export const MONTH_VIEW_HEIGHT = TITLE_HEIGHT + WEEKDAYS_HEIGHT + 6 * DAY_HEIGHT
