import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const slice = createSlice({
  name: 'PinPage',
  initialState: {
    /** The pinned page that was just given up; open lists drop its tile. */
    pinPageWantToDeleteParam: '',
    isPinPageAdded: false,
  },
  reducers: {
    updatePinPageWantToDeleteParam(state, { payload }: PayloadAction<string>) {
      state.pinPageWantToDeleteParam = payload
    },
    /** Without a value it turns the present one over. */
    setPinPageAdded(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isPinPageAdded = payload ?? !state.isPinPageAdded
    },
  },
})

export const { updatePinPageWantToDeleteParam, setPinPageAdded } = slice.actions

export default slice
