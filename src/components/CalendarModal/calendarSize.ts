import { SPACING } from '@/core/constants/deviceScale'

export const TITLE_HEIGHT = SPACING.SPACING_40
export const WEEKDAYS_HEIGHT = SPACING.SPACING_28
export const DAY_HEIGHT = SPACING.SPACING_40

/**
 * The height of both the calendar and the date wheel, so that the dialog does not resize when the user
 * switches.
 */
export const MONTH_VIEW_HEIGHT = TITLE_HEIGHT + WEEKDAYS_HEIGHT + 6 * DAY_HEIGHT
