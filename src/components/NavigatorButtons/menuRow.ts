import type { IconName } from '@/core/constants/iconNames'
import type { PlainRouteName, RouteParams } from '@/core/navigation/routeParams'

export interface MenuRow {
  isShow: boolean
  /** Also tells the rows of a list apart. */
  leftIcon: IconName
  leftLabel: string
  /** The current value. */
  rightLabel?: string
  rightLabelIcon?: IconName
  rightLabelColor?: string
  rightIcon?: IconName | ''
  isDanger?: boolean
  isDisable?: boolean
  onPress?: () => void
  /** The screen that a row without an action of its own opens. */
  routes?: PlainRouteName
  params?: RouteParams[PlainRouteName]
}

export interface MenuSection {
  data: MenuRow[]
}
