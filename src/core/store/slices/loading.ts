import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

const slice = createSlice({
  name: 'loading',
  initialState: { isLoadingRoot: false, isShowRingIndicatorWave: false, isOpenKeyboard: false },
  reducers: {
    startLoadingRoot(state) {
      state.isLoadingRoot = true
    },
    stopLoadingRoot(state) {
      state.isLoadingRoot = false
    },
    showRingIndicatorWave(state) {
      state.isShowRingIndicatorWave = true
    },
    hideRingIndicatorWave(state) {
      state.isShowRingIndicatorWave = false
    },
    setIsOpenKeyboard(state, { payload }: PayloadAction<boolean>) {
      state.isOpenKeyboard = payload
    },
  },
})

export const {
  startLoadingRoot,
  stopLoadingRoot,
  showRingIndicatorWave,
  hideRingIndicatorWave,
  setIsOpenKeyboard,
} = slice.actions

export default slice
