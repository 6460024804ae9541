/*
 * Reads the ids of the deleted and the edited transaction, which the `transaction` slice keeps in
 * two separate fields.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectTransaction = (state: RootState) => state.transaction

export const getDeletedTransactionId = createDeepEqualSelector(
  [selectTransaction],
  ({ deletedTransactionId }) => deletedTransactionId,
)
export const getEditedTransactionId = createDeepEqualSelector(
  [selectTransaction],
  ({ editedTransactionId }) => editedTransactionId,
)
