import type { ReactNode, Ref } from 'react'
import type { SheetParams, SheetResult } from './sheets'

export interface FilterHandle {
  /** Clears every choice; the sheet stays open. */
  onReset: () => void
}

export interface FilterPanelProps {
  filterOptions: SheetParams<'filter'>
  /** Tells the sheet what it hands to its opener when it is closed with `hide`. */
  onChangeOptions: (options: SheetResult<'filter'>) => void
  hide: () => void
  ref: Ref<FilterHandle>
}

export interface TransactionStepPanelProps {
  label: string
  transaction: SheetParams<'transactionStep'>
  hide: (value?: SheetResult<'transactionStep'>) => void
}

export interface ExchangeRatePanelProps {
  label: string
  exchangeRateOptions: SheetParams<'addExchangeRateCurrencies'>
  hide: () => void
}

/** The panels that belong to a feature. The shell hands them in, so that the sheet knows no screen. */
export interface FeaturePanels {
  filter: (props: FilterPanelProps) => ReactNode
  /** Draws a header of its own and fills the sheet, like the next one: `flex: 1`. */
  transactionStep: (props: TransactionStepPanelProps) => ReactNode
  addExchangeRateCurrencies: (props: ExchangeRatePanelProps) => ReactNode
}
