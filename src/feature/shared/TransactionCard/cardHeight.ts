import { presets } from '@/components/Text/textStyles'
import { normalize, SCREEN_WIDTH } from '@/core/constants'

/**
 * Whether the date of the last change has a line of its own, because it does not fit next to the
 * member's name.
 */
export const HAS_DATE_LINE = SCREEN_WIDTH < 360
const DATE_LINE_HEIGHT = HAS_DATE_LINE ? presets.caption.lineHeight : 0

/** The heights of the cards. They do not depend on the content, which saves measuring each row. */
const CARD_HEIGHT = {
  PERSONAL: normalize(64),
  /** Includes the line with the last change. */
  FAMILY: normalize(80) + DATE_LINE_HEIGHT,
  GROUP: normalize(84) + DATE_LINE_HEIGHT,
}

/** The number of additional lines if the cards show email addresses next to the names. */
const ADDRESS_LINES = { PERSONAL: 0, FAMILY: 1, GROUP: 2 }

/**
 * Returns the height of the cards in a profile. `hasNamesakes` is whether several members have the
 * same name.
 */
export const getCardHeight = (kind: keyof typeof CARD_HEIGHT, hasNamesakes: boolean) =>
  CARD_HEIGHT[kind] + (hasNamesakes ? ADDRESS_LINES[kind] * presets.caption.lineHeight : 0)
