import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface DashboardState {
  /** Set by whoever writes or hears of it, cleared by the screen that answers it. */
  isTransactionChanged: boolean
  /** The tablet's two popovers. */
  isShowProfileStack: boolean
  isShowMenuStack: boolean
}

const initialState: DashboardState = {
  isTransactionChanged: false,
  isShowProfileStack: false,
  isShowMenuStack: false,
}

const slice = createSlice({
  name: 'dashboard',
  initialState,
  reducers: {
    onChangeTransaction(state, { payload }: PayloadAction<boolean>) {
      state.isTransactionChanged = payload
    },
    onUpdateShowProfileStack(state, { payload }: PayloadAction<boolean>) {
      state.isShowProfileStack = payload
    },
    onUpdateShowMenuStack(state, { payload }: PayloadAction<boolean>) {
      state.isShowMenuStack = payload
    },
  },
})

export const { onChangeTransaction, onUpdateShowProfileStack, onUpdateShowMenuStack } =
  slice.actions

export default slice
