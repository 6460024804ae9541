import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Conversation, ThreadParams } from '@/core/types/chat'

/** The positions of the chat sheet. */
export const CHAT_MODAL_STATUS = { OPEN: 0, CLOSE: -1 } as const

interface ChatState {
  /**
   * The current conversation that takes several messages, such as choosing the period of a report. There is at most
   * one.
   */
  chatBusinessWatchman: Conversation | null
  chatModalStatus: number
  /** Whether the message input is disabled because a card has its own input. */
  isDisableChatInput: boolean
  threadParams: ThreadParams | null
  /**
   * Whether the current screen was opened from a card in the chat. If so, the same thread is shown when the user
   * returns to the chat.
   */
  isNavigateFromChat: boolean
  threadSummary: string
  /** The ids of messages that announced a change before it failed. The chat hides them. */
  hiddenMessageIds: string[]
}

const initialState: ChatState = {
  chatBusinessWatchman: null,
  chatModalStatus: CHAT_MODAL_STATUS.CLOSE,
  isDisableChatInput: false,
  threadParams: null,
  isNavigateFromChat: false,
  threadSummary: '',
  hiddenMessageIds: [],
}

const slice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    updateChatBusinessWatchman(state, { payload }: PayloadAction<Conversation>) {
      state.chatBusinessWatchman = payload
    },
    clearChatBusinessWatchman(state) {
      state.chatBusinessWatchman = null
    },
    updateChatModalStatus(state, { payload }: PayloadAction<number>) {
      state.chatModalStatus = payload
    },
    /** Sets the given value. Without a payload, toggles the current value. */
    disableChatInput(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isDisableChatInput = payload ?? !state.isDisableChatInput
    },
    updateThreadParams(state, { payload }: PayloadAction<ThreadParams | null>) {
      state.threadParams = payload
    },
    updateThreadSummary(state, { payload }: PayloadAction<string>) {
      state.threadSummary = payload
    },
    hideMessage(state, { payload }: PayloadAction<string>) {
      state.hiddenMessageIds.push(payload)
    },
    setNavigateFromChat(state, { payload }: PayloadAction<boolean>) {
      state.isNavigateFromChat = payload
    },
  },
})

export const {
  updateChatBusinessWatchman,
  clearChatBusinessWatchman,
  updateChatModalStatus,
  disableChatInput,
  updateThreadParams,
  updateThreadSummary,
  hideMessage,
  setNavigateFromChat,
} = slice.actions

export default slice
