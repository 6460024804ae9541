import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

interface DashboardState {
  /** Set when a transaction changes. The home screen resets it after reloading its totals. */
  isTransactionChanged: boolean
  /** The number of changes to transactions since the app started. Screens reload when it increases. */
  changes: number
  /** Whether the profile popover is open on a tablet. */
  isShowProfileStack: boolean
  /** Whether the menu popover is open on a tablet. */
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
