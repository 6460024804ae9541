import { normalize } from '@/core/constants'

/** Each kind of card has one height, whatever is on it: a long list need not measure its rows. */
export const CARD_HEIGHT = {
  PERSONAL: normalize(64),
  /** With the line that says who changed it last. */
  FAMILY: normalize(80),
  GROUP: normalize(84),
}
