import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { Conversation, ThreadParams } from '@/core/types/chat'

/** The positions that the chat sheet reports. */
export const CHAT_MODAL_STATUS = { OPEN: 0, CLOSE: -1 } as const

interface ChatState {
  /** The running conversation of several turns; at most one runs. */
  chatBusinessWatchman: Conversation | null
  chatModalStatus: number
  /** A card that takes input itself holds the composer locked. */
  isDisableChatInput: boolean
  threadParams: ThreadParams | null
  /** A chat card opened the present screen: the chat keeps its place until it is opened again. */
  isNavigateFromChat: boolean
  threadSummary: string
  /** The ids of messages that announced a change which then failed: nobody is shown them any longer. */
  takenBack: string[]
}

const initialState: ChatState = {
  chatBusinessWatchman: null,
  chatModalStatus: CHAT_MODAL_STATUS.CLOSE,
  isDisableChatInput: false,
  threadParams: null,
  isNavigateFromChat: false,
  threadSummary: '',
  takenBack: [],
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
    /** Without a value it turns the present one over. */
    disableChatInput(state, { payload }: PayloadAction<boolean | undefined>) {
      state.isDisableChatInput = payload ?? !state.isDisableChatInput
    },
    updateThreadParams(state, { payload }: PayloadAction<ThreadParams | null>) {
      state.threadParams = payload
    },
    updateThreadSummary(state, { payload }: PayloadAction<string>) {
      state.threadSummary = payload
    },
    takeMessageBack(state, { payload }: PayloadAction<string>) {
      state.takenBack.push(payload)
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
  takeMessageBack,
  setNavigateFromChat,
} = slice.actions

export default slice
