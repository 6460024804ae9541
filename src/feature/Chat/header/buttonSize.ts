import { normalize } from '@/core/constants'

/** The round buttons at the left of the chat's headers. */
export const BUTTON = {
  size: normalize(32),
  iconSize: normalize(18),
  borderRadius: normalize(16),
}
