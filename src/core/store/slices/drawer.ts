import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The tablet's side panel. */
const slice = createSlice({
  name: 'Drawer Slice',
  initialState: { isOpen: true, isDisable: false },
  reducers: {
    /** Without a value it turns the present one over. */
    toggleChatProvider(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isDisable = payload ?? !state.isDisable
    },
  },
})

export const { toggleChatProvider } = slice.actions

export default slice
