import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * A selector that gives back the very object it gave before as long as the data in it are the same.
 * Inputs are compared by identity, so that an action on another slice costs next to nothing even
 * while a chat of thousands is in the store; only a new result is compared in depth.
 */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: deepEqual },
  argsMemoize: lruMemoize,
})
