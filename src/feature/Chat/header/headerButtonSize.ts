import { normalize } from '@/core/constants'

/** The size of the round buttons in the headers of the chat. */
export const HEADER_BUTTON_SIZE = {
  size: normalize(32),
  iconSize: normalize(18),
  borderRadius: normalize(16),
}
