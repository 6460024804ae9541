import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { CardMessage, ChatMessage } from '@/core/types/chat'
import type { Transaction } from '@/core/types/transaction'
import { isMessageOfType } from '@/core/utils/chatMessages'

export interface ProfileMessages {
  accountProfileId: string
  messages: ChatMessage[]
}

interface ThreadMessages {
  /** The id of the thread's first message. */
  messageId: string
  messages: ChatMessage[]
}

/**
 * The chat messages, newest first in every list. Messages of local profiles are stored only here. For other profiles,
 * this is a cache of the server's chat.
 */
interface CachingState {
  messages: ProfileMessages[]
  threadMessages: ThreadMessages[]
  globalMessages: ChatMessage[]
}

interface NewMessages {
  accountProfileId: string
  message: ChatMessage[]
}

type CaseReducer<Payload> = (state: CachingState, payload: Payload) => CachingState

const initialState: CachingState = { messages: [], threadMessages: [], globalMessages: [] }

const caseReducers = new Map<string, CaseReducer<never>>()

/**
 * Creates an action and registers its reducer. `createSlice` would be too slow here, because it wraps and freezes
 * thousands of messages.
 */
function createReducerAction<Payload>(name: string, apply: CaseReducer<Payload>) {
  const action = createAction<Payload>(`caching/${name}`)
  caseReducers.set(action.type, apply)
  return action
}

const reducer = (state = initialState, { type, payload }: UnknownAction) =>
  caseReducers.get(type)?.(state, payload as never) ?? state

type TransactionCardType = CardMessage<'transaction' | 'editSummary'>['type']

/** How a reply of each type affects the list of transactions that were recorded in its thread. */
const EFFECTS: Record<TransactionCardType, 'adds' | 'changes' | 'nothing'> = {
  ADD_INCOME: 'adds',
  ADD_EXPENSE: 'adds',
  EDIT_TRANSACTION: 'changes',
  EDIT_TRANSACTION_CATEGORY: 'changes',
  EDIT_TRANSACTION_TAGS: 'changes',
  DELETE_TRANSACTION: 'changes',
  ADD_TAGS: 'nothing',
  CHANGE_CATEGORY: 'nothing',
}
/** The types of messages that contain the current version of one or more transactions. */
export const TRANSACTION_CARD_TYPES = Object.keys(EFFECTS) as TransactionCardType[]

/** Returns a copy of the list with the item at the index replaced. Appends the item if the index is -1. */
function replaceOrAppend<Item>(items: readonly Item[], index: number, item: Item): Item[] {
  const changed = [...items]
  changed[index < 0 ? items.length : index] = item
  return changed
}

const findProfileIndex = ({ messages }: CachingState, id: string) =>
  messages.findIndex(({ accountProfileId }) => accountProfileId === id)

const findThreadIndex = ({ threadMessages }: CachingState, id: string) =>
  threadMessages.findIndex(({ messageId }) => messageId === id)

const findIndexById = (items: readonly { _id: string }[], id: string) =>
  items.findIndex(({ _id }) => String(_id) === String(id))

/** Adds the transactions of a new reply to the thread's list of recorded transactions, or updates them there. */
function updateRecorded(recorded: Transaction[], reply?: ChatMessage): Transaction[] {
  if (!isMessageOfType(reply, TRANSACTION_CARD_TYPES)) return recorded
  const effect = EFFECTS[reply.type]
  const transactions = reply.payload?.newValue ?? []
  const [changed] = transactions
  if (!changed || effect === 'nothing') return recorded
  const index = findIndexById(recorded, changed._id)
  if (effect === 'adds') return index < 0 ? [...recorded, ...transactions] : recorded
  return index < 0 ? recorded : replaceOrAppend(recorded, index, changed)
}

export const updateMessages = createReducerAction(
  'updateMessages',
  (state, profileMessages: ProfileMessages) => ({
    ...state,
    messages: replaceOrAppend(
      state.messages,
      findProfileIndex(state, profileMessages.accountProfileId),
      profileMessages,
    ),
  }),
)

export const updateThreadMessages = createReducerAction(
  'updateThreadMessages',
  (state, thread: ThreadMessages) => ({
    ...state,
    threadMessages: replaceOrAppend(
      state.threadMessages,
      findThreadIndex(state, thread.messageId),
      thread,
    ),
  }),
)

export const updateGlobalMessages = createReducerAction(
  'updateGlobalMessages',
  (state, globalMessages: ChatMessage[]) => ({ ...state, globalMessages }),
)

export const deleteAllMessages = createReducerAction<void>('deleteAllMessages', () => initialState)

/** Adds messages to the chat of a profile that exists only on the device. */
export const sendMessageFreeProfile = createReducerAction(
  'sendMessageFreeProfile',
  (state, { accountProfileId, message }: NewMessages) => {
    const index = findProfileIndex(state, accountProfileId)
    const messages = [...message, ...(state.messages[index]?.messages ?? [])]
    return {
      ...state,
      messages: replaceOrAppend(state.messages, index, { accountProfileId, messages }),
    }
  },
)

interface ThreadReply extends NewMessages {
  messageId: string
  sentAt: string
}

/**
 * Updates the message that started the thread, such as its number of replies. Returns undefined if the profile's chat
 * does not contain it.
 */
function updateFirstMessage(
  profile: ProfileMessages,
  reply: ThreadReply,
  threadMessageCount: number,
) {
  const index = findIndexById(profile.messages, reply.messageId)
  const firstMessage = profile.messages[index]
  if (!firstMessage) return undefined
  const updated: ChatMessage = {
    ...firstMessage,
    threadMessageCount,
    processedTransactions: updateRecorded(
      firstMessage.processedTransactions ?? [],
      reply.message[0],
    ),
    lastMessageAt: reply.sentAt,
  }
  return { ...profile, messages: replaceOrAppend(profile.messages, index, updated) }
}

const addThreadReply = createReducerAction(
  'sendThreadMessageFreeProfile',
  (state, reply: ThreadReply) => {
    const { accountProfileId, messageId, message } = reply
    const threadIndex = findThreadIndex(state, messageId)
    const present = state.threadMessages[threadIndex]?.messages ?? []
    const thread = { messageId, messages: [...message, ...present] }
    const threadMessages = replaceOrAppend(state.threadMessages, threadIndex, thread)

    const index = findProfileIndex(state, accountProfileId)
    const profile = state.messages[index]
    if (!profile) return { ...state, threadMessages }
    const updated = updateFirstMessage(profile, reply, present.length + 1)
    return updated
      ? { ...state, threadMessages, messages: replaceOrAppend(state.messages, index, updated) }
      : state
  },
)

/** Adds replies to a thread, and updates the message that started the thread. */
export const sendThreadMessageFreeProfile = (reply: Omit<ThreadReply, 'sentAt'>) =>
  addThreadReply({ ...reply, sentAt: new Date().toISOString() })

export default reducer
