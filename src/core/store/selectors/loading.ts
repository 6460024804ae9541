/*
 * Reads the root loading flag from the `loading` slice, without deriving anything.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectLoading = (state: RootState) => state.loading

export const getLoadingRoot = createDeepEqualSelector(
  [selectLoading],
  (loading) => loading.isLoadingRoot,
)
