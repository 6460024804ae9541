import { createSelectorCreator, lruMemoize } from '@reduxjs/toolkit'
import { deepEqual } from '@/core/utils/deepEqual'

/**
 * Creates a selector that returns its previous result if the new one is deeply equal, so that components do not
 * render again. Only results are compared deeply. Comparing the inputs deeply would make every action slow, because
 * the store holds thousands of messages.
 */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { resultEqualityCheck: deepEqual },
  argsMemoize: lruMemoize,
})
