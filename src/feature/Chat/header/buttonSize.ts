import { normalize } from '@/core/constants'

/** The size of the round buttons in the headers of the chat. */
export const BUTTON = {
  size: normalize(32),
  iconSize: normalize(18),
  borderRadius: normalize(16),
}
