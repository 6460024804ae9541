import type { ColorKey } from '@/core/constants/colors'
import type { IconName } from '@/core/constants/iconNames'
import { pick } from './pick'

const avatars: readonly [IconName, ...IconName[]] = ['cat', 'lion', 'monkey', 'star', 'owl']

/** PRIMARY60 is listed twice, so it is picked twice as often as the others. */
const avatarColors: readonly [ColorKey, ...ColorKey[]] = [
  'ACCENT1',
  'ACCENT2',
  'ACCENT3',
  'ACCENT4',
  'ACCENT5',
  'PRIMARY60',
  'PRIMARY80',
  'INFO50',
  'SUCCESS50',
  'DANGER50',
  'WARNING50',
  'PRIMARY60',
  'NEUTRAL50',
]

/** Returns a random icon and colour for a profile without a picture. */
export function generateRandomAvatar() {
  return { avatar: pick(avatars), avatarColor: pick(avatarColors) }
}
