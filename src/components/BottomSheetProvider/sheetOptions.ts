import type { IconName } from '@/core/constants/iconNames'
import type { SheetDefinitions, SheetResult, SheetType } from './sheetDefinitions'

interface SheetFrame {
  labelHeader: string
  /** A "close" icon on the left discards the choice. On the right, it keeps the choice. */
  leftIconName?: IconName
  rightIconName?: IconName
  onPressLeftIcon: () => void
  onPressRightIcon: () => void
}

/** The options for opening a sheet, which depend on its type. */
export type SheetOptions = {
  [Type in SheetType]: Partial<SheetFrame> &
    Pick<SheetDefinitions[Type], 'params'> & {
      type: Type
      onChangeOptions?: (result: SheetResult<Type>) => void
    }
}[SheetType]

/** The options of an open sheet. The types of `params` and the result were checked when it opened. */
export interface OpenSheet extends SheetFrame {
  type: SheetType
  params?: unknown
  onChangeOptions: (result: never) => void
}

const doNothing = () => {}

export const SHEET_DEFAULTS: OpenSheet = {
  type: 'filter',
  labelHeader: '',
  leftIconName: undefined,
  rightIconName: undefined,
  onPressLeftIcon: doNothing,
  onPressRightIcon: doNothing,
  params: undefined,
  onChangeOptions: doNothing,
}
