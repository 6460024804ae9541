import { SPACING } from '@/core/constants/deviceScale'

export const TITLE_HEIGHT = SPACING.SPACING_40
export const WEEKDAYS_HEIGHT = SPACING.SPACING_28
export const DAY_HEIGHT = SPACING.SPACING_40

/** The calendar and the wheel have the same height, so that the dialog does not resize when they switch. */
export const MONTH_VIEW_HEIGHT = TITLE_HEIGHT + WEEKDAYS_HEIGHT + 6 * DAY_HEIGHT
