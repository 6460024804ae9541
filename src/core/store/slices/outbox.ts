import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { ChatMessage } from '@/core/types/chat'
import {
  deleteAllMessages,
  updateGlobalMessages,
  updateMessages,
  updateThreadMessages,
} from './caching'

/** What the user has said and the server does not have. */
export interface OutgoingMessage {
  message: ChatMessage
  /** Empty for the global chat. */
  accountProfileId: string
  /** The first message of its thread; none for what was said in a main chat. */
  threadId?: string
  /** On its way. Otherwise it stays here until the user sends it again. */
  isSending: boolean
}

interface OutboxState {
  messages: OutgoingMessage[]
}

const initialState: OutboxState = { messages: [] }

const idOf = ({ message }: OutgoingMessage) => message._id

function drop(state: OutboxState, isMeant: (id: string) => boolean) {
  if (state.messages.some((entry) => isMeant(idOf(entry)))) {
    state.messages = state.messages.filter((entry) => !isMeant(idOf(entry)))
  }
}

/** An answer may be lost on its way back: what comes from the server has reached it. */
function dropArrived(state: OutboxState, arrived: readonly ChatMessage[]) {
  if (!state.messages.length) return
  const ids = new Set(arrived.map(({ _id }) => _id))
  drop(state, (id) => ids.has(id))
}

const slice = createSlice({
  name: 'outbox',
  initialState,
  reducers: {
    putIntoOutbox(
      state: OutboxState,
      { payload }: PayloadAction<Omit<OutgoingMessage, 'isSending'>>,
    ) {
      drop(state, (id) => id === payload.message._id)
      state.messages.push({ ...payload, isSending: true })
    },
    takeFromOutbox(state, { payload }: PayloadAction<string>) {
      drop(state, (id) => id === payload)
    },
    leaveInOutbox(state, { payload }: PayloadAction<string>) {
      const entry = state.messages.find((outgoing) => idOf(outgoing) === payload)
      if (entry) entry.isSending = false
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(deleteAllMessages, () => initialState)
      .addCase(updateMessages, (state, { payload }) => dropArrived(state, payload.messages))
      .addCase(updateThreadMessages, (state, { payload }) => dropArrived(state, payload.messages))
      .addCase(updateGlobalMessages, (state, { payload }) => dropArrived(state, payload)),
})

export const { putIntoOutbox, takeFromOutbox, leaveInOutbox } = slice.actions

export default slice
