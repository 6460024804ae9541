import type { ReactNode, Ref } from 'react'

export interface FilterHandle {
  /** Clears every choice; the sheet stays open. */
  onReset: () => void
}

interface FilterPanelProps {
  filterOptions: unknown
  /** Tells the sheet what it hands to its opener when it is closed with `hide`. */
  onChangeOptions(options: unknown): void
  hide: () => void
  ref: Ref<FilterHandle>
}

export interface TransactionStepPanelProps {
  label: string
  transaction: unknown
  hide(result?: unknown): void
}

export interface ExchangeRatePanelProps {
  label: string
  exchangeRateOptions: unknown
  hide: () => void
}

/**
 * The panels that belong to a feature. The shell hands them in, so that the sheet knows no screen.
 * Declared as methods, here and above, so that a panel may name the exact types of what it takes
 * and hands back.
 */
export interface FeaturePanels {
  filter(props: FilterPanelProps): ReactNode
  /** Draws a header of its own and fills the sheet, like the next one: `flex: 1`. */
  transactionStep(props: TransactionStepPanelProps): ReactNode
  addExchangeRateCurrencies(props: ExchangeRatePanelProps): ReactNode
}
