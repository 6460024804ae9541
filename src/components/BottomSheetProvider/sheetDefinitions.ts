import type { PinOption } from '@/components/SheetPanels/PinOptions'
import type { MemberChoice, SelectedMember } from '@/components/SheetPanels/SelectMember'
import type { Currency } from '@/core/constants/currencies'
import type { WeekDay } from '@/core/constants/weekDays'
import type { EditedValue, TransactionFieldEdit } from '@/core/types/editedField'
import type { FilterOptions } from '@/core/types/filterOptions'
import type { TransactionSort } from '@/core/types/transaction'
import type { DateInput } from '@/core/utils/formatDate'

interface CurrencyChoice {
  selectedCurrencies: readonly Currency[]
  /** Called with the selected currencies in the order of selection. */
  handleDoneSelectCurrencies: (currencies: readonly Currency[]) => void
}

/**
 * The types of the bottom sheet, each with its params and its result. To add one, define it here: the
 * compiler then asks for its panel.
 *
 * 0, false and '' count as no result, except for a cleared note. Wrap such values in an object.
 */
export interface SheetDefinitions {
  /** The filter of a report has fewer options. */
  filter: { params: FilterOptions & { isReport: boolean }; result: FilterOptions }
  sort: { params?: Partial<TransactionSort>; result: TransactionSort }
  /** Each option has its own `onPress`. */
  pinOptions: { params: readonly PinOption[]; result: never }
  selectMember: { params: MemberChoice; result: SelectedMember }
  /** The result is an ISO 8601 string. */
  'time-picker': { params?: { currentDate?: DateInput }; result: string }
  frequency: { params?: { frequency?: readonly WeekDay[] }; result: readonly WeekDay[] }
  /** Edits one field of a saved transaction. */
  transactionStep: { params: TransactionFieldEdit; result: EditedValue }
  addExchangeRateCurrencies: { params: CurrencyChoice; result: never }
}

export type SheetType = keyof SheetDefinitions
export type SheetParams<Type extends SheetType> = SheetDefinitions[Type]['params']
export type SheetResult<Type extends SheetType> = SheetDefinitions[Type]['result']
