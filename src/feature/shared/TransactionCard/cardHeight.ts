import { presets } from '@/components/Text/textStyles'
import { normalize, SCREEN_WIDTH } from '@/core/constants'

/** Whether the date of the last change has a line of its own, because it does not fit next to the member's name. */
export const HAS_DATE_LINE = SCREEN_WIDTH < 360
const DATE_LINE_HEIGHT = HAS_DATE_LINE ? presets.caption.lineHeight : 0

/**
 * The heights of the cards. They do not depend on the content, so that a long list need not measure its rows.
 */
export const CARD_HEIGHT = {
  PERSONAL: normalize(64),
  /** Includes the line with the last change. */
  FAMILY: normalize(80) + DATE_LINE_HEIGHT,
  GROUP: normalize(84) + DATE_LINE_HEIGHT,
}
