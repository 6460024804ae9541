import type { ColorKey } from '@/core/constants/colors'
import type { IconName } from '@/core/constants/iconNames'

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

/** Returns a number that looks random but is always the same for the same text (FNV-1a). */
function hash(text: string): number {
  let value = 0x811c9dc5
  for (const character of text) {
    value = Math.imul(value ^ (character.codePointAt(0) ?? 0), 0x01000193)
  }
  // Ids often differ only in their last characters. Without this, similar ids would have similar numbers.
  return Math.imul(value ^ (value >>> 15), 0x2c1b3c6d) >>> 12
}

const pickFor = <Item>(key: string, list: readonly [Item, ...Item[]]): Item =>
  list[hash(key) % list.length] ?? list[0]

/**
 * Returns the icon and the colour of a profile without a picture. They depend only on the profile's id, so the
 * profile looks the same on every device and after each sign-in.
 */
export const generateRandomAvatar = (profileId: string) => ({
  avatar: pickFor(`icon ${profileId}`, avatars),
  avatarColor: pickFor(`color ${profileId}`, avatarColors),
})
