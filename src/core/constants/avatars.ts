import type { ColorKey } from './colors'
import type { IconName } from './iconNames'

/** Avatar colours for members without a picture, in the order in which members get them. */
export const colorList: readonly [ColorKey, ...ColorKey[]] = [
  'INFO50',
  'SUCCESS50',
  'WARNING50',
  'ACCENT2',
  'ACCENT6',
  'DANGER50',
  'ACCENT5',
  'ACCENT4',
  'ACCENT1',
  'PRIMARY80',
]

/** Avatar icons for members without a picture. A shared profile has at most ten members, so each gets its own. */
export const avatarList: readonly [IconName, ...IconName[]] = [
  'cat',
  'lion',
  'monkey',
  'owl',
  'bear',
  'dog',
  'elephant',
  'fox',
  'frog',
  'hippo',
  'koala',
  'whale',
]
