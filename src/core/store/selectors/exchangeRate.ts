/*
 * Reads the exchange rate settings. The selected currencies are stored as codes and looked up in
 * `CURRENCIES`; a code that is not found there is left out of the result.
 */
import { CURRENCIES } from '@/core/constants/currencies'
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectExchangeRate = (state: RootState) => state.exchangeRate

/**
 * The amount is stored as text, so convert it before calculating.
 */
export const getExchangeRateAmountValue = createDeepEqualSelector(
  [selectExchangeRate],
  ({ amountValue }) => amountValue,
)
export const getExchangeRateBaseCurrency = createDeepEqualSelector(
  [selectExchangeRate],
  ({ baseCurrency }) => baseCurrency,
)
/** Returns the selected currencies in the order in which the user added them. */
export const getSelectedExchangeCurrencies = createDeepEqualSelector(
  [selectExchangeRate],
  ({ selectedExchangeCurrencies }) =>
    selectedExchangeCurrencies.flatMap(
      (code) => CURRENCIES.find((currency) => currency.code === code) ?? [],
    ),
)
