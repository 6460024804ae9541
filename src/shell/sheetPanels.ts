import type { FeaturePanels } from '@/components/BottomSheetProvider/featurePanels'
import { AddExchangeRateCurrencies } from '@/feature/ExchangeRate/AddExchangeRateCurrencies'
import { Filter } from '@/feature/shared/Filter/Filter'
import { TransactionStep } from '@/feature/TransactionStep/TransactionStep'

/**
 * Panels of the bottom sheet that are part of a feature. They are passed to the sheet, because components
 * must not import features.
 */
export const sheetPanels: FeaturePanels = {
  filter: Filter,
  transactionStep: TransactionStep,
  addExchangeRateCurrencies: AddExchangeRateCurrencies,
}
