import type { FeaturePanels } from '@/components/BottomSheetProvider/featurePanels'
import { AddExchangeRateCurrencies } from '@/feature/ExchangeRate/AddExchangeRateCurrencies'
import { Filter } from '@/feature/shared/Filter/Filter'
import { TransactionStep } from '@/feature/TransactionStep/TransactionStep'

/** What screens show in the app-wide sheet. */
export const sheetPanels: FeaturePanels = {
  filter: Filter,
  transactionStep: TransactionStep,
  addExchangeRateCurrencies: AddExchangeRateCurrencies,
}
