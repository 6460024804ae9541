import type { PinOption } from '@/components/SheetPanels/PinOptions'
import type { MemberChoice, SelectedMember } from '@/components/SheetPanels/SelectMember'
import type { Currency } from '@/core/constants/currencies'
import type { WeekDay } from '@/core/constants/weekDays'
import type { EditedValue, TransactionField } from '@/core/types/editedField'
import type { FilterOptions } from '@/core/types/filterOptions'
import type { TransactionSort } from '@/core/types/transaction'
import type { DateInput } from '@/core/utils/formatDate'

interface CurrencyChoice {
  selectedCurrencies: readonly Currency[]
  /** Receives the chosen ones, in the order in which they were chosen. */
  handleDoneSelectCurrencies: (currencies: readonly Currency[]) => void
}

/**
 * The kinds of the bottom sheet: what each is opened with, and what it hands back to its opener. A new one
 * stands here, and the compiler asks for its panel. 0, false and an empty text count as no result, a note
 * excepted: what may be one of them goes back in an object.
 */
export interface Sheets {
  /** A report's filter leaves some of them out. */
  filter: { params: FilterOptions & { isReport: boolean }; result: FilterOptions }
  sort: { params?: Partial<TransactionSort>; result: TransactionSort }
  /** Each action does what it says. */
  pinOptions: { params: readonly PinOption[]; result: never }
  selectMember: { params: MemberChoice; result: SelectedMember }
  /** The chosen moment is an ISO 8601 text. */
  'time-picker': { params?: { currentDate?: DateInput }; result: string }
  frequency: { params?: { frequency?: readonly WeekDay[] }; result: readonly WeekDay[] }
  /** Changes one field of a recorded transaction. */
  transactionStep: { params: TransactionField; result: EditedValue }
  addExchangeRateCurrencies: { params: CurrencyChoice; result: never }
}

export type SheetType = keyof Sheets
export type SheetParams<Type extends SheetType> = Sheets[Type]['params']
export type SheetResult<Type extends SheetType> = Sheets[Type]['result']
