import { SPACING } from '@/core/constants'

/** The dots overlay the bottom of each page, so the texts must end above them. */
export const DOTS_HEIGHT = SPACING.SPACING_40
