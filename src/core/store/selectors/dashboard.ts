/*
 * Reads the `dashboard` slice: signals that transactions have changed, and which stacks are shown.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectDashboard = (state: RootState) => state.dashboard

export const getChangedTransaction = createDeepEqualSelector(
  [selectDashboard],
  ({ isTransactionChanged }) => isTransactionChanged,
)
/**
 * Returns `changes`, which is a separate field from the `isTransactionChanged` that the selector
 * above reads.
 */
export const getTransactionChangeCount = createDeepEqualSelector(
  [selectDashboard],
  ({ changes }) => changes,
)
export const getShowProfileStack = createDeepEqualSelector(
  [selectDashboard],
  ({ isShowProfileStack }) => isShowProfileStack,
)
export const getShowMenuStack = createDeepEqualSelector(
  [selectDashboard],
  ({ isShowMenuStack }) => isShowMenuStack,
)
