import { SPACING } from '@/core/constants'

/** The dots lie over the lower edge of the pages, whose texts end above them. */
export const DOTS_HEIGHT = SPACING.SPACING_40
