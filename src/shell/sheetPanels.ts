import type { FeaturePanels } from '@/components/BottomSheetProvider/featurePanels'
import { AddExchangeRateCurrencies } from '@/feature/ExchangeRate/AddExchangeRateCurrencies'
import { Filter } from '@/feature/shared/Filter/Filter'
import { TransactionStep } from '@/feature/TransactionStep/TransactionStep'

/** The bottom sheet's panels that belong to features. The sheet is a component, and cannot import them. */
export const sheetPanels: FeaturePanels = {
  filter: Filter,
  transactionStep: TransactionStep,
  addExchangeRateCurrencies: AddExchangeRateCurrencies,
}
