import type { ReactNode, Ref } from 'react'
import type { SheetParams, SheetResult } from './sheetDefinitions'

export interface FilterHandle {
  /** Clears every choice. The sheet stays open. */
  onReset: () => void
}

export interface FilterPanelProps {
  filterOptions: SheetParams<'filter'>
  /** Stores the result that the sheet returns when `hide` closes it. */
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

/** Panels that belong to features. The app passes them in, so that the sheet does not import any screen. */
export interface FeaturePanels {
  filter: (props: FilterPanelProps) => ReactNode
  /** Renders its own header and fills the sheet with `flex: 1`, like the next panel. */
  transactionStep: (props: TransactionStepPanelProps) => ReactNode
  addExchangeRateCurrencies: (props: ExchangeRatePanelProps) => ReactNode
}
