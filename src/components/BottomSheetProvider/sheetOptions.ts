import type { IconName } from '@/core/constants/iconNames'
import type { SheetDefinitions, SheetResult, SheetType } from './sheetDefinitions'

interface SheetFrame {
  labelHeader: string
  /** A "close" icon on the left discards the user's choice. On the right, it confirms the choice. */
  leftIconName?: IconName
  rightIconName?: IconName
  onPressLeftIcon: () => void
  onPressRightIcon: () => void
}

/** The options for opening the sheet. The type of the panel determines its params and its result. */
export type SheetOptions = {
  [Type in SheetType]: Partial<SheetFrame> &
    Pick<SheetDefinitions[Type], 'params'> & {
      type: Type
      onChangeOptions?: (result: SheetResult<Type>) => void
    }
}[SheetType]

/** The options of the open sheet. `SheetOptions` has already checked the types of the params and the result. */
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
