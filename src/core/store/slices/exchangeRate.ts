import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Currency } from '@/core/constants/currencies'
import { signOut } from './user'

/** The user's last input in the exchange rate calculator. */
interface ExchangeRateState {
  /**
   * Currency codes. The complete currencies are not saved, because the URLs of their flags change with every version
   * of the app.
   */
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
  // Clear the input when the user signs out, so that the next user does not see it.
  extraReducers: (builder) => builder.addCase(signOut, () => initialState),
})

export const { setAmountValue, setBaseCurrency, setSelectedExchangeCurrencies } = slice.actions

export default slice
