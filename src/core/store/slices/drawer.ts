import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The state of the side panel on tablets. */
const slice = createSlice({
  name: 'Drawer Slice',
  initialState: { isOpen: true, isDisable: false },
  reducers: {
    /** Toggles the current value if there is no payload. */
    toggleChatProvider(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isDisable = payload ?? !state.isDisable
    },
  },
})

export const { toggleChatProvider } = slice.actions

export default slice
