import type { IconName } from '@/core/constants/iconNames'

export type SheetType =
  | 'filter'
  | 'sort'
  | 'pinOptions'
  | 'transactionStep'
  | 'time-picker'
  | 'frequency'
  | 'addExchangeRateCurrencies'
  | 'selectMember'

export interface SheetOptions {
  /** The panel that the sheet shows. */
  type: SheetType
  labelHeader: string
  leftIconName?: IconName
  rightIconName?: IconName
  onPressLeftIcon: () => void
  onPressRightIcon: () => void
  /** The panel's input, passed through untouched. */
  params?: unknown
  /** Receives the panel's result. */
  // biome-ignore lint/suspicious/noExplicitAny: each panel has a result type of its own, which its opener knows
  onChangeOptions: (result: any) => void
}
