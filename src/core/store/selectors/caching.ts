/*
 * Reads the message lists of the `caching` slice. The main chat depends on the selected profile,
 * while thread and global messages are returned as stored.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'
import type { ChatMessage } from '@/core/types/chat'

const selectCaching = (state: RootState) => state.caching

/**
 * Shared, so that a profile without messages gets the same array on each call instead of a new
 * one.
 */
const NO_MESSAGES: ChatMessage[] = []

/** Returns the messages in the selected profile's chat, newest first. Does not include replies in threads. */
export const getMessages = createDeepEqualSelector(
  [selectCaching, (state: RootState) => state.accountProfile.selectedAccountProfileId],
  ({ messages }, selectedId) =>
    messages.find(({ accountProfileId }) => accountProfileId === selectedId)?.messages ??
    NO_MESSAGES,
)
export const getThreadMessages = createDeepEqualSelector(
  [selectCaching],
  (caching) => caching.threadMessages,
)
export const getGlobalMessages = createDeepEqualSelector(
  [selectCaching],
  (caching) => caching.globalMessages,
)
