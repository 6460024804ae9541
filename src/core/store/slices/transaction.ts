import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/** The ids of transactions that were just changed on the server. Open screens clear them after reloading. */
const slice = createSlice({
  name: 'transaction',
  initialState: { deletedTransactionId: '', editedTransactionId: '' },
  reducers: {
    updateDeletedTransactionId(state, { payload }: PayloadAction<string>) {
      state.deletedTransactionId = payload
    },
    removeDeletedTransactionId(state) {
      state.deletedTransactionId = ''
    },
    updateEditedTransactionId(state, { payload }: PayloadAction<string>) {
      state.editedTransactionId = payload
    },
    removeEditedTransactionId(state) {
      state.editedTransactionId = ''
    },
  },
})

export const {
  updateDeletedTransactionId,
  removeDeletedTransactionId,
  updateEditedTransactionId,
  removeEditedTransactionId,
} = slice.actions

export default slice
