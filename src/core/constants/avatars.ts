import type { ColorKey } from './colors'
import type { IconName } from './iconNames'

/** Colours of members without a picture, given in this order and from the start again after the last. */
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

/** Glyphs of members without a picture; a shared profile has at most ten members. */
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
