import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Currency } from '@/core/constants/currencies'

/** The exchange-rate calculator as it was left. */
interface ExchangeRateState {
  /** Codes only: the address of a flag's picture changes with every version of the app. */
  selectedExchangeCurrencies: string[]
  baseCurrency: string
  amountValue: string
}

const initialState: ExchangeRateState = {
  selectedExchangeCurrencies: [],
  baseCurrency: '',
  amountValue: '',
}

const slice = createSlice({
  name: 'exchangeRate',
  initialState,
  reducers: {
    setAmountValue(state, { payload }: PayloadAction<string>) {
      state.amountValue = payload
    },
    setBaseCurrency(state, { payload }: PayloadAction<string>) {
      state.baseCurrency = payload
    },
    setSelectedExchangeCurrencies: {
      prepare: (currencies: readonly Currency[]) => ({
        payload: currencies.map(({ code }) => code),
      }),
      reducer(state, { payload }: PayloadAction<string[]>) {
        state.selectedExchangeCurrencies = payload
      },
    },
  },
})

export const { setAmountValue, setBaseCurrency, setSelectedExchangeCurrencies } = slice.actions

export default slice
