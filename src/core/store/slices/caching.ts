import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { isOfType } from '@/core/utils/chatMessages'

export interface ProfileMessages {
  accountProfileId: string
  messages: ChatMessage[]
}

export interface ThreadMessages {
  /** The thread's first message. */
  messageId: string
  messages: ChatMessage[]
}

/**
 * Every list holds the newest message first. This is the only place where the chat of a profile on
 * the device lives, and a copy of the server's chat for the others.
 */
interface CachingState {
  messages: ProfileMessages[]
  threadMessages: ThreadMessages[]
  globalMessages: ChatMessage[]
}

interface ThreadReply extends ThreadMessages {
  accountProfileId: string
  sentAt: string
}

const initialState: CachingState = { messages: [], threadMessages: [], globalMessages: [] }

const ADDED = ['ADD_INCOME', 'ADD_EXPENSE'] as const

const EDITED = ['EDIT_TRANSACTION_CATEGORY', 'EDIT_TRANSACTION_TAGS', 'EDIT_TRANSACTION'] as const

const hasId = (id: string) => (item: { _id: string }) => String(item._id) === String(id)

/** A draft wraps every message it touches, which takes too long for a chat of thousands. */
function withoutDraft<Payload>(change: (state: CachingState, payload: Payload) => CachingState) {
  return (draft: Draft<CachingState>, { payload }: PayloadAction<Payload>) =>
    change(original<CachingState>(draft), payload)
}

/** Replaces the entry that matches, or adds one at the end. */
function put<Entry>(entries: Entry[], isSame: (entry: Entry) => boolean, entry: Entry): Entry[] {
  return entries.some(isSame)
    ? entries.map((present) => (isSame(present) ? entry : present))
    : [...entries, entry]
}

/** What a thread has recorded, after one more reply. */
function recordedAfter(recorded: Transaction[], reply?: ChatMessage): Transaction[] {
  const isAddition = isOfType(reply, ADDED)
  if (!isAddition && !isOfType(reply, EDITED)) return recorded
  const transactions = reply.payload?.newValue ?? []
  const [changed] = transactions
  if (!changed) return recorded
  const isKnown = recorded.some(hasId(changed._id))
  if (isAddition) return isKnown ? recorded : [...recorded, ...transactions]
  return isKnown ? put(recorded, hasId(changed._id), changed) : recorded
}

const slice = createSlice({
  name: 'caching',
  initialState,
  reducers: {
    updateMessages: withoutDraft((state, entry: ProfileMessages) => ({
      ...state,
      messages: put(
        state.messages,
        ({ accountProfileId }) => accountProfileId === entry.accountProfileId,
        entry,
      ),
    })),

    updateThreadMessages: withoutDraft((state, entry: ThreadMessages) => ({
      ...state,
      threadMessages: put(
        state.threadMessages,
        ({ messageId }) => messageId === entry.messageId,
        entry,
      ),
    })),

    updateGlobalMessages: withoutDraft((state, globalMessages: ChatMessage[]) => ({
      ...state,
      globalMessages,
    })),

    deleteAllMessages: () => initialState,

    /** Puts messages in front of the chat of a profile that lives on the device. */
    sendMessageFreeProfile: withoutDraft(
      (
        state,
        { accountProfileId, message }: { accountProfileId: string; message: ChatMessage[] },
      ) => {
        const isSame = (entry: ProfileMessages) => entry.accountProfileId === accountProfileId
        const present = state.messages.find(isSame)?.messages ?? []
        const entry = { accountProfileId, messages: [...message, ...present] }
        return { ...state, messages: put(state.messages, isSame, entry) }
      },
    ),

    /** Puts messages in front of a thread, and brings its first message in the main chat up to date. */
    sendThreadMessageFreeProfile: {
      prepare: ({
        message,
        ...thread
      }: {
        accountProfileId: string
        messageId: string
        message: ChatMessage[]
      }) => ({ payload: { ...thread, messages: message, sentAt: new Date().toISOString() } }),
      reducer: withoutDraft((state, reply: ThreadReply) => {
        const { accountProfileId, messageId, messages, sentAt } = reply
        const isThread = (entry: ThreadMessages) => String(entry.messageId) === String(messageId)
        const isProfile = (entry: ProfileMessages) =>
          String(entry.accountProfileId) === String(accountProfileId)

        const present = state.threadMessages.find(isThread)?.messages ?? []
        const thread = { messageId, messages: [...messages, ...present] }
        const threadMessages = put(state.threadMessages, isThread, thread)

        const profile = state.messages.find(isProfile)
        if (!profile) return { ...state, threadMessages }

        const head = profile.messages.find(hasId(messageId))
        if (!head) return state

        const updated: ChatMessage = {
          ...head,
          threadMessageCount: present.length + 1,
          processedTransactions: recordedAfter(head.processedTransactions ?? [], messages[0]),
          lastMessageAt: sentAt,
        }
        const main = { ...profile, messages: put(profile.messages, hasId(messageId), updated) }
        return { ...state, threadMessages, messages: put(state.messages, isProfile, main) }
      }),
    },
  },
})

export const {
  updateMessages,
  updateThreadMessages,
  updateGlobalMessages,
  deleteAllMessages,
  sendMessageFreeProfile,
  sendThreadMessageFreeProfile,
} = slice.actions

export default slice
