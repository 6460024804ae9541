import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

export const dashboard = (state: RootState) => state.dashboard

export const getChangedTransaction = createDeepEqualSelector(
  [dashboard],
  ({ isTransactionChanged }) => isTransactionChanged,
)
export const getChangedPins = createDeepEqualSelector(
  [dashboard],
  ({ isPinsChanged }) => isPinsChanged,
)
export const getShowProfileStack = createDeepEqualSelector(
  [dashboard],
  ({ isShowProfileStack }) => isShowProfileStack,
)
export const getShowMenuStack = createDeepEqualSelector(
  [dashboard],
  ({ isShowMenuStack }) => isShowMenuStack,
)
