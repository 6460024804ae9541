import type { IconName } from '@/core/constants/iconNames'
import type { SheetResult, Sheets, SheetType } from './sheets'

interface SheetFrame {
  labelHeader: string
  /** "close" at the left drops what was chosen, "close" at the right keeps it. */
  leftIconName?: IconName
  rightIconName?: IconName
  onPressLeftIcon: () => void
  onPressRightIcon: () => void
}

/** What a sheet is opened with, by its kind. */
export type SheetOptions = {
  [Type in SheetType]: Partial<SheetFrame> &
    Pick<Sheets[Type], 'params'> & {
      type: Type
      onChangeOptions?: (result: SheetResult<Type>) => void
    }
}[SheetType]

/** The same as the sheet holds it. Which params and results go with the kind, it was opened with. */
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
