import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Currency } from '@/core/constants/currencies'
import { signOut } from './user'

/** The last input of the exchange rate calculator. Cleared when the user signs out. */
interface ExchangeRateState {
  /** Only codes are saved, because the URLs of the flags change with every version of the app. */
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
  // The next user of the device must not see what this one has typed.
  extraReducers: (builder) => builder.addCase(signOut, () => initialState),
})

export const { setAmountValue, setBaseCurrency, setSelectedExchangeCurrencies } = slice.actions

export default slice
