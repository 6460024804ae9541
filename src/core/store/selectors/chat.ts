/*
 * Gives access to the state of the chat screen, such as its modal, input, open thread and hidden
 * messages. Each selector takes one field from the `chat` slice and returns it unchanged.
 */
import { createDeepEqualSelector } from '@/core/store/createDeepEqualSelector'
import type { RootState } from '@/core/store/rootReducer'

const selectChat = (state: RootState) => state.chat

export const getChatBusinessWatchman = createDeepEqualSelector(
  [selectChat],
  (chat) => chat.chatBusinessWatchman,
)
export const getChatModalStatus = createDeepEqualSelector(
  [selectChat],
  (chat) => chat.chatModalStatus,
)
export const getIsDisableChatInput = createDeepEqualSelector(
  [selectChat],
  (chat) => chat.isDisableChatInput,
)
export const getThreadParams = createDeepEqualSelector([selectChat], (chat) => chat.threadParams)
export const getThreadSummary = createDeepEqualSelector([selectChat], (chat) => chat.threadSummary)
export const getHiddenMessageIds = createDeepEqualSelector(
  [selectChat],
  (chat) => chat.hiddenMessageIds,
)
/**
 * The field in the slice is named `isNavigateFromChat`, unlike the selector.
 */
export const getNavigateFromChat = createDeepEqualSelector(
  [selectChat],
  (chat) => chat.isNavigateFromChat,
)
