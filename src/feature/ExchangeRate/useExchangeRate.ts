/*
 * Joins a calculator with the exchange rate values in the store. The saved amount is passed to the
 * calculator, and an effect writes each new value back. The base currency is first checked against
 * the selected profile, and the list of targets is changed through one function that the panel and
 * the remove buttons share.
 */
import { useEffect } from 'react'
import { useCalculator } from '@/components/Calculator/useCalculator'
import { BottomSheetProviderService } from '@/components/overlays/references'
import { CURRENCIES, type Currency } from '@/core/constants'
import { animateNextLayout } from '@/core/platform/animateNextLayout'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  getDefaultCurrency,
  getSelectedAccountProfile,
} from '@/core/store/selectors/accountProfile'
import {
  getExchangeRateAmountValue,
  getExchangeRateBaseCurrency,
  getSelectedExchangeCurrencies,
} from '@/core/store/selectors/exchangeRate'
import {
  setAmountValue,
  setBaseCurrency,
  setSelectedExchangeCurrencies,
} from '@/core/store/slices/exchangeRate'
import { useTranslate } from '@/core/translation/useTranslate'

/**
 * Returns the last selected base currency. If the profile no longer has it, returns the main one.
 */
function useBaseCurrency() {
  const dispatch = useAppDispatch()
  const savedCurrency = useAppSelector(getExchangeRateBaseCurrency)
  // Without a profile the list is empty, so no saved currency can match and the main one is used.
  const currencies = useAppSelector(getSelectedAccountProfile)?.currencies ?? []
  const mainCurrency = useAppSelector(getDefaultCurrency)?.code ?? CURRENCIES[0].code
  const currency = currencies.some(({ code }) => code === savedCurrency)
    ? savedCurrency
    : mainCurrency

  // Stores the fallback too. With EUR saved, a switch to a profile that has only JPY returns JPY
  // and overwrites EUR.
  useEffect(() => {
    dispatch(setBaseCurrency(currency))
  }, [dispatch, currency])

  return currency
}

/**
 * Provides the exchange rate calculator. Saves the amount and the currencies for the next visit.
 */
export function useExchangeRate() {
  const { t } = useTranslate()
  const dispatch = useAppDispatch()
  const currency = useBaseCurrency()
  const selectedExchangeCurrencies = useAppSelector(getSelectedExchangeCurrencies)
  // An empty saved amount also becomes "0".
  const calculator = useCalculator(useAppSelector(getExchangeRateAmountValue) || '0')
  const { value, onHideCalc } = calculator

  useEffect(() => {
    dispatch(setAmountValue(value))
  }, [dispatch, value])

  // The animation is requested before the dispatch, because the dispatch causes the layout change
  // that it applies to.
  const handleDoneSelectCurrencies = (currencies: readonly Currency[]) => {
    animateNextLayout()
    dispatch(setSelectedExchangeCurrencies(currencies))
  }

  return {
    ...calculator,
    currency,
    // The new code returns through `useBaseCurrency`, which replaces it if the profile does not
    // have it.
    setCurrency: (code: string) => dispatch(setBaseCurrency(code)),
    selectedExchangeCurrencies,
    handleDoneSelectCurrencies,
    // Takes the currency while rendering and returns the press handler for its row.
    removeExchangeRateCurrency:
      ({ code }: Currency) =>
      () =>
        handleDoneSelectCurrencies(
          selectedExchangeCurrencies.filter((selected) => selected.code !== code),
        ),
    // Closes the keypad before the panel opens. The panel starts from the list as it is at that
    // moment.
    showAddCurrency() {
      onHideCalc()
      BottomSheetProviderService.show({
        type: 'addExchangeRateCurrencies',
        labelHeader: t('exchangeRate.addCurrency'),
        params: { selectedCurrencies: selectedExchangeCurrencies, handleDoneSelectCurrencies },
      })
    },
  }
}
