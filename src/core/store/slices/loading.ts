/*
 * Holds one loading flag rather than a counter, so a single stop clears it after any number of
 * starts.
 */
import { createSlice } from '@reduxjs/toolkit'

const slice = createSlice({
  name: 'loading',
  initialState: { isLoadingRoot: false },
  reducers: {
    startLoadingRoot(state) {
      state.isLoadingRoot = true
    },
    stopLoadingRoot(state) {
      state.isLoadingRoot = false
    },
  },
})

export const { startLoadingRoot, stopLoadingRoot } = slice.actions

export default slice
