/*
 * Logs messages per profile, newest first, and keeps unread counts beside them. The `prepare`
 * functions create whatever needs a random id or the current time, so the reducers stay
 * deterministic. Sending a message creates a missing log, whereas replacing messages or deleting
 * or editing a transaction does nothing for a profile without one.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { TAVI_RO_BOT } from '@/core/constants/assistant'
import { randomUUID } from '@/core/platform/randomId'
import type { AccountProfile, UnreadCount } from '@/core/types/accountProfile'
import type { ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { formattedMessagesDeleted, markTransactionInMessages } from '@/core/utils/chatMessages'
import { deepEqual } from '@/core/utils/deepEqual'
import type { ProfileMessages } from './caching'

/** A log of the chats of local profiles. No screen shows it. */
interface ChatMessagesState {
  chatMessages: ProfileMessages[]
  userUnreadCount: Pick<UnreadCount, 'accountProfileId' | 'userUnreadCount'>[]
}

interface NewChatMessage {
  accountProfileId?: string
  /** Newest first. */
  message?: ChatMessage[]
  /**
   * Used only if a message has `isMessageAllProfiles` set. Unless this list is empty,
   * `accountProfileId` is then ignored.
   */
  accountProfiles?: AccountProfile[]
}

const initialState: ChatMessagesState = { chatMessages: [], userUnreadCount: [] }

const createAssistantMessage = (text: string) => ({
  text,
  _id: randomUUID(),
  user: TAVI_RO_BOT,
  createdAt: new Date().toISOString(),
})

/**
 * Compares ids as strings, so an id that is not a string at runtime can still match.
 */
const findEntry = (state: ChatMessagesState, id: string) =>
  state.chatMessages.find(({ accountProfileId }) => String(accountProfileId) === String(id))

const slice = createSlice({
  name: 'chatMessages',
  initialState,
  reducers: {
    /** Adds a message to the log of one profile, or of all profiles. A new log starts with a greeting. */
    sendChatMessage: {
      // For a flagged message and two profiles, the payload has two entries, each with its own
      // greeting. Otherwise it has one entry with an empty greeting, so a log created from it
      // contains just the messages.
      prepare({ accountProfileId = '', message = [], accountProfiles = [] }: NewChatMessage) {
        const isForAll = message.some(({ isMessageAllProfiles }) => isMessageAllProfiles)
        if (!isForAll || !accountProfiles.length) {
          return { payload: [{ accountProfileId, messages: message, greeting: [] }] }
        }
        return {
          payload: accountProfiles.map(({ _id }) => ({
            accountProfileId: _id,
            messages: message,
            greeting: [createAssistantMessage('messagesReply.initMessage')],
          })),
        }
      },
      reducer(
        state: ChatMessagesState,
        { payload }: PayloadAction<(ProfileMessages & { greeting: ChatMessage[] })[]>,
      ) {
        for (const { accountProfileId, messages, greeting } of payload) {
          // An existing log does not get the greeting again. In a new log the greeting goes last,
          // as the oldest message: [m2, m1] becomes [m2, m1, greeting].
          const entry = findEntry(state, accountProfileId)
          if (entry) entry.messages.unshift(...messages)
          else state.chatMessages.push({ accountProfileId, messages: [...messages, ...greeting] })
        }
      },
    },

    updateChatMessage(state, { payload }: PayloadAction<ProfileMessages>) {
      const entry = findEntry(state, payload.accountProfileId)
      if (entry) entry.messages = payload.messages
    },

    deleteTransactionChatMessage: {
      prepare(deletion: { accountProfileId: string; deletedTransaction: Transaction }) {
        // Marks a copy, so that the caller's transaction stays unchanged.
        const deleted = { ...deletion.deletedTransaction, isDeleted: true }
        const reply: ChatMessage = {
          ...createAssistantMessage('messagesReply.deletedTransaction'),
          type: 'DELETE_TRANSACTION',
          payload: { newValue: [deleted] },
        }
        return { payload: { accountProfileId: deletion.accountProfileId, deleted, reply } }
      },
      reducer(
        state,
        {
          payload,
        }: PayloadAction<{ accountProfileId: string; deleted: Transaction; reply: ChatMessage }>,
      ) {
        const entry = findEntry(state, payload.accountProfileId)
        if (!entry) return
        // The reply goes in front after the older messages are processed, so
        // `formattedMessagesDeleted` does not receive it.
        entry.messages = [
          payload.reply,
          ...formattedMessagesDeleted(entry.messages, payload.deleted),
        ]
      },
    },

    editTransactionChatMessage(
      state,
      { payload }: PayloadAction<{ accountProfileId: string; editedTransaction: Transaction }>,
    ) {
      const entry = findEntry(state, payload.accountProfileId)
      if (!entry) return
      // Only the id is taken from the edited transaction, so its new values do not enter the log
      // here.
      const { _id } = payload.editedTransaction
      entry.messages = markTransactionInMessages(entry.messages, _id, { isDisabled: true })
    },

    deleteChatMessage(state) {
      state.chatMessages = []
    },

    updateUserUnreadCount(state, { payload }: PayloadAction<UnreadCount[]>) {
      const counts = payload.map(({ accountProfileId, userUnreadCount }) => ({
        accountProfileId,
        userUnreadCount,
      }))
      // An empty list keeps the old counts, which `deleteUserUnreadCount` clears instead. Equal
      // counts keep the old array, so selectors that return it do not report a change.
      if (counts.length && !deepEqual(state.userUnreadCount, counts)) state.userUnreadCount = counts
    },
    deleteUserUnreadCount(state) {
      state.userUnreadCount = []
    },
  },
})

export const {
  sendChatMessage,
  updateChatMessage,
  deleteTransactionChatMessage,
  editTransactionChatMessage,
  deleteChatMessage,
  updateUserUnreadCount,
  deleteUserUnreadCount,
} = slice.actions

export default slice
