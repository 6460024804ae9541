import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The state of the side panel on tablets. */
const slice = createSlice({
  name: 'Drawer Slice',
  initialState: { isOpen: true, isDisable: false },
  reducers: {
    /** Sets the given value. Without a payload, toggles the current value. */
    toggleChatProvider(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isDisable = payload ?? !state.isDisable
    },
  },
})

export const { toggleChatProvider } = slice.actions

export default slice
