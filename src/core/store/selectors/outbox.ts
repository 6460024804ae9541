import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

export const getOutbox = createDeepEqualSelector(
  [(state: RootState) => state.outbox],
  (outbox) => outbox.messages,
)
