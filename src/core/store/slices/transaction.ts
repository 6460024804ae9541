import { createSlice, type PayloadAction } from '@reduxjs/toolkit'

/**
 * The transactions that were last deleted and edited on the server. Open screens reload when an id is set, and then
 * clear it.
 */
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
