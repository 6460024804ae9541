import { presets } from '@/components/Text/textStyles'
import { normalize, SCREEN_WIDTH } from '@/core/constants'

/**
 * On narrow screens, the date of the last change does not fit next to the member's name, so it has
 * a line of its own.
 */
export const HAS_DATE_LINE = SCREEN_WIDTH < 360
const DATE_LINE_HEIGHT = HAS_DATE_LINE ? presets.caption.lineHeight : 0

/**
 * The height of a row for each type of profile. It does not depend on the content, so that long
 * lists do not have to measure each row.
 */
const CARD_HEIGHT = {
  PERSONAL: normalize(64),
  FAMILY: normalize(80) + DATE_LINE_HEIGHT,
  GROUP: normalize(84) + DATE_LINE_HEIGHT,
}

/**
 * If two members have the same name, rows also show email addresses. They need this many additional
 * lines.
 */
const ADDRESS_LINES = { PERSONAL: 0, FAMILY: 1, GROUP: 2 }

/**
 * Returns the height of a row. Set `hasNamesakes` if several members of the profile have the same
 * name.
 */
export const getTransactionCardHeight = (kind: keyof typeof CARD_HEIGHT, hasNamesakes: boolean) =>
  CARD_HEIGHT[kind] + (hasNamesakes ? ADDRESS_LINES[kind] * presets.caption.lineHeight : 0)
