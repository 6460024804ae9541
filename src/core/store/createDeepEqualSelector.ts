import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * Creates a selector that returns the same object as long as its data is deeply equal, so that components do
 * not render again. Inputs are compared by reference, and only a new result is compared deeply. Otherwise
 * every action would be slow while the store holds thousands of messages.
 */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: deepEqual },
  argsMemoize: lruMemoize,
})
