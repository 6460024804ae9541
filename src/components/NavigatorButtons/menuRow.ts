import type { IconName } from '@/core/constants/iconNames'
import type { RouteNameWithoutParams, RouteParams } from '@/core/navigation/routeParams'

export interface MenuRow {
  isShow: boolean
  /** Also identifies the row in its list. */
  leftIcon: IconName
  leftLabel: string
  /** The current value of a setting. */
  rightLabel?: string
  rightLabelIcon?: IconName
  rightLabelColor?: string
  rightIcon?: IconName | ''
  isDanger?: boolean
  isDisable?: boolean
  onPress?: () => void
  /** The screen to open if there is no `onPress`. */
  routes?: RouteNameWithoutParams
  params?: RouteParams[RouteNameWithoutParams]
}

export interface MenuSection {
  data: MenuRow[]
}
