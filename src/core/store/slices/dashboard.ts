import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface DashboardState {
  /** Set by whoever writes or hears of it, cleared by home once it shows new figures. */
  isTransactionChanged: boolean
  /** How often that has been set: each screen that shows records answers for itself. */
  changes: number
  /** The tablet's two popovers. */
  isShowProfileStack: boolean
  isShowMenuStack: boolean
}

const initialState: DashboardState = {
  isTransactionChanged: false,
  changes: 0,
  isShowProfileStack: false,
  isShowMenuStack: false,
}

const slice = createSlice({
  name: 'dashboard',
  initialState,
  reducers: {
    onChangeTransaction(state, { payload }: PayloadAction<boolean>) {
      state.isTransactionChanged = payload
      if (payload) state.changes += 1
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
