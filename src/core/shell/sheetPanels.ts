import type { FeaturePanels } from '@/components/BottomSheetProvider/featurePanels'
import { Filter } from '@/feature/shared/Filter/Filter'
import { TransactionStep } from '@/feature/TransactionStep/TransactionStep'

const toCome = () => null

/** What screens show in the app-wide sheet. The screens that open these are still to come. */
export const sheetPanels: FeaturePanels = {
  filter: Filter,
  transactionStep: TransactionStep,
  addExchangeRateCurrencies: toCome,
}
