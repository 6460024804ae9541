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
  /** Receives the currencies in the order in which the user selected them. */
  handleDoneSelectCurrencies: (currencies: readonly Currency[]) => void
}

/**
 * Lists the panels that the bottom sheet can show, with the params and the result of each. After adding a
 * panel here, follow the compiler errors to implement it.
 *
 * The values 0, false and '' are treated as no result, except that '' clears a note. To return them, wrap
 * them in an object.
 */
export interface SheetDefinitions {
  /** Reports have fewer filters than the transaction list. */
  filter: { params: FilterOptions & { isReport: boolean }; result: FilterOptions }
  sort: { params?: Partial<TransactionSort>; result: TransactionSort }
  /** Returns no result, because each option has its own `onPress`. */
  pinOptions: { params: readonly PinOption[]; result: never }
  selectMember: { params: MemberChoice; result: SelectedMember }
  /** The result is an ISO 8601 string. */
  'time-picker': { params?: { currentDate?: DateInput }; result: string }
  frequency: { params?: { frequency?: readonly WeekDay[] }; result: readonly WeekDay[] }
  /** Lets the user edit one field of a saved transaction. */
  transactionStep: { params: TransactionFieldEdit; result: EditedValue }
  addExchangeRateCurrencies: { params: CurrencyChoice; result: never }
}

export type SheetType = keyof SheetDefinitions
export type SheetParams<Type extends SheetType> = SheetDefinitions[Type]['params']
export type SheetResult<Type extends SheetType> = SheetDefinitions[Type]['result']
