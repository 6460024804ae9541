import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface DashboardState {
  /** Set by whoever writes, cleared by the home screen once it has reloaded. */
  isTransactionChanged: boolean
  isPinsChanged: boolean
  /** The tablet's two popovers. */
  isShowProfileStack: boolean
  isShowMenuStack: boolean
}

const initialState: DashboardState = {
  isTransactionChanged: false,
  isPinsChanged: false,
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
    onChangePins(state, { payload }: PayloadAction<boolean>) {
      state.isPinsChanged = payload
    },
    onUpdateShowProfileStack(state, { payload }: PayloadAction<boolean>) {
      state.isShowProfileStack = payload
    },
    onUpdateShowMenuStack(state, { payload }: PayloadAction<boolean>) {
      state.isShowMenuStack = payload
    },
  },
})

export const {
  onChangeTransaction,
  onChangePins,
  onUpdateShowProfileStack,
  onUpdateShowMenuStack,
} = slice.actions

export default slice
