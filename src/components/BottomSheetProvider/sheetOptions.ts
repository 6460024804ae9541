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
  /** "close" at the left drops what was chosen, "close" at the right keeps it. */
  leftIconName?: IconName
  rightIconName?: IconName
  onPressLeftIcon: () => void
  onPressRightIcon: () => void
  /** The panel's input, passed through untouched. */
  params?: unknown
  /** Receives the panel's result. A method, so that an opener may name the type it expects. */
  onChangeOptions(result: unknown): void
}

const doNothing = () => {}

export const SHEET_DEFAULTS: SheetOptions = {
  type: 'filter',
  labelHeader: '',
  leftIconName: undefined,
  rightIconName: undefined,
  onPressLeftIcon: doNothing,
  onPressRightIcon: doNothing,
  params: undefined,
  onChangeOptions: doNothing,
}
