import { normalize } from '@/core/constants'

/**
 * The heights of the cards. They do not depend on the content, so that a long list need not measure its rows.
 */
export const CARD_HEIGHT = {
  PERSONAL: normalize(64),
  /** Includes the line with the last change. */
  FAMILY: normalize(80),
  GROUP: normalize(84),
}
