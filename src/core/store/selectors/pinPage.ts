/*
 * Reads the `pinPage` slice: the parameter for a page to delete, and whether a page was added.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectPinPage = (state: RootState) => state.pinPage

export const getPinPageWantToDeleteParam = createDeepEqualSelector(
  [selectPinPage],
  ({ pinPageWantToDeleteParam }) => pinPageWantToDeleteParam,
)
export const getPinPageAdded = createDeepEqualSelector(
  [selectPinPage],
  ({ isPinPageAdded }) => isPinPageAdded,
)
