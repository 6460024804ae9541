/*
 * Lists the icons and colors for pins as readonly tuples: `as const` keeps the literal names for
 * types, and `satisfies` rejects unknown names at compile time.
 */
import type { ColorKey } from '@/core/constants'
import type { IconName } from '@/core/constants/iconNames'

export const iconList = [
  'pie',
  'chart',
  'financial',
  'expense',
  'report',
  'money',
  'flower',
  'star',
  'shopping',
  'suitcase',
  'bulb',
  'talk',
  'good',
  'bad',
  'warning',
] as const satisfies readonly IconName[]

export const colorList = [
  'ACCENT1',
  'ACCENT2',
  'ACCENT3',
  'ACCENT4',
  'ACCENT5',
  'PRIMARY60',
  'INFO50',
  'SUCCESS50',
  'DANGER50',
  'WARNING50',
] as const satisfies readonly ColorKey[]
