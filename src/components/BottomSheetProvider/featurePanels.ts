import type { ReactNode, Ref } from 'react'
import type { SheetParams, SheetResult } from './sheetDefinitions'

export interface FilterHandle {
  /** Clears all filters without closing the sheet. */
  onReset: () => void
}

export interface FilterPanelProps {
  filterOptions: SheetParams<'filter'>
  /** Stores the selected filters. The sheet returns them when it closes. */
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

/**
 * Sheet panels that are part of a feature. The app passes them in, because components must not import
 * features.
 */
export interface FeaturePanels {
  filter: (props: FilterPanelProps) => ReactNode
  /** Renders its own header and fills the whole sheet. The same is true for `addExchangeRateCurrencies`. */
  transactionStep: (props: TransactionStepPanelProps) => ReactNode
  addExchangeRateCurrencies: (props: ExchangeRatePanelProps) => ReactNode
}
