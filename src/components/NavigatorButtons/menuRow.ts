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
  /** The screen that the row opens. Ignored if `onPress` is set. */
  routes?: RouteNameWithoutParams
  params?: RouteParams[RouteNameWithoutParams]
}

export interface MenuSection {
  data: MenuRow[]
}
