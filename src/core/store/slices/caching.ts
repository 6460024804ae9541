import { createAction, type UnknownAction } from '@reduxjs/toolkit'
import type { ChatMessage } from '@/core/types/chat'
import type { ChatPayloads } from '@/core/types/chatPayloads'
import type { Transaction } from '@/core/types/transaction'
import { isOfType } from '@/core/utils/chatMessages'

export interface ProfileMessages {
  accountProfileId: string
  messages: ChatMessage[]
}

interface ThreadMessages {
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

interface NewMessages {
  accountProfileId: string
  message: ChatMessage[]
}

type Change<Payload> = (state: CachingState, payload: Payload) => CachingState

const initialState: CachingState = { messages: [], threadMessages: [], globalMessages: [] }

const changes = new Map<string, Change<never>>()

/**
 * An action with what it does. `createSlice` would wrap and freeze everything that a change touches,
 * and after a start that is a chat of thousands.
 */
function change<Payload>(name: string, apply: Change<Payload>) {
  const action = createAction<Payload>(`caching/${name}`)
  changes.set(action.type, apply)
  return action
}

const reducer = (state = initialState, { type, payload }: UnknownAction) =>
  changes.get(type)?.(state, payload as never) ?? state

type Telling = {
  [Type in keyof ChatPayloads]: ChatPayloads[Type] extends { newValue: Transaction[] }
    ? Type
    : never
}[keyof ChatPayloads]

/** What a reply of each kind does to the list of what its thread has recorded. */
const EFFECTS: Record<Telling, 'adds' | 'changes' | 'nothing'> = {
  ADD_INCOME: 'adds',
  ADD_EXPENSE: 'adds',
  EDIT_TRANSACTION: 'changes',
  EDIT_TRANSACTION_CATEGORY: 'changes',
  EDIT_TRANSACTION_TAGS: 'changes',
  DELETE_TRANSACTION: 'changes',
  ADD_TAGS: 'nothing',
  CHANGE_CATEGORY: 'nothing',
}
/** The kinds of message that come with transactions as they are by now. */
export const TELLING = Object.keys(EFFECTS) as Telling[]

/** The list with an item in place of the one at the index, or at the end when there is none. */
function put<Item>(items: readonly Item[], index: number, item: Item): Item[] {
  const changed = [...items]
  changed[index < 0 ? items.length : index] = item
  return changed
}

const indexOfProfile = ({ messages }: CachingState, id: string) =>
  messages.findIndex(({ accountProfileId }) => accountProfileId === id)

const indexOfThread = ({ threadMessages }: CachingState, id: string) =>
  threadMessages.findIndex(({ messageId }) => messageId === id)

const indexOf = (items: readonly { _id: string }[], id: string) =>
  items.findIndex(({ _id }) => String(_id) === String(id))

/** What a thread has recorded, after one more reply. */
function recordedAfter(recorded: Transaction[], reply?: ChatMessage): Transaction[] {
  if (!isOfType(reply, TELLING)) return recorded
  const effect = EFFECTS[reply.type]
  const transactions = reply.payload?.newValue ?? []
  const [changed] = transactions
  if (!changed || effect === 'nothing') return recorded
  const index = indexOf(recorded, changed._id)
  if (effect === 'adds') return index < 0 ? [...recorded, ...transactions] : recorded
  return index < 0 ? recorded : put(recorded, index, changed)
}

export const updateMessages = change('updateMessages', (state, entry: ProfileMessages) => ({
  ...state,
  messages: put(state.messages, indexOfProfile(state, entry.accountProfileId), entry),
}))

export const updateThreadMessages = change(
  'updateThreadMessages',
  (state, entry: ThreadMessages) => ({
    ...state,
    threadMessages: put(state.threadMessages, indexOfThread(state, entry.messageId), entry),
  }),
)

export const updateGlobalMessages = change(
  'updateGlobalMessages',
  (state, globalMessages: ChatMessage[]) => ({ ...state, globalMessages }),
)

export const deleteAllMessages = change<void>('deleteAllMessages', () => initialState)

/** Puts messages in front of the chat of a profile that lives on the device. */
export const sendMessageFreeProfile = change(
  'sendMessageFreeProfile',
  (state, { accountProfileId, message }: NewMessages) => {
    const index = indexOfProfile(state, accountProfileId)
    const messages = [...message, ...(state.messages[index]?.messages ?? [])]
    return { ...state, messages: put(state.messages, index, { accountProfileId, messages }) }
  },
)

interface ThreadReply extends NewMessages {
  messageId: string
  sentAt: string
}

/** The chat with the thread's first message brought up to date, or nothing when it has no such message. */
function updateHead(profile: ProfileMessages, reply: ThreadReply, threadMessageCount: number) {
  const index = indexOf(profile.messages, reply.messageId)
  const head = profile.messages[index]
  if (!head) return undefined
  const updated: ChatMessage = {
    ...head,
    threadMessageCount,
    processedTransactions: recordedAfter(head.processedTransactions ?? [], reply.message[0]),
    lastMessageAt: reply.sentAt,
  }
  return { ...profile, messages: put(profile.messages, index, updated) }
}

const replyInThread = change('sendThreadMessageFreeProfile', (state, reply: ThreadReply) => {
  const { accountProfileId, messageId, message } = reply
  const threadIndex = indexOfThread(state, messageId)
  const present = state.threadMessages[threadIndex]?.messages ?? []
  const thread = { messageId, messages: [...message, ...present] }
  const threadMessages = put(state.threadMessages, threadIndex, thread)

  const index = indexOfProfile(state, accountProfileId)
  const profile = state.messages[index]
  if (!profile) return { ...state, threadMessages }
  const updated = updateHead(profile, reply, present.length + 1)
  return updated
    ? { ...state, threadMessages, messages: put(state.messages, index, updated) }
    : state
})

/** Puts messages in front of a thread, and brings its first message in the main chat up to date. */
export const sendThreadMessageFreeProfile = (reply: Omit<ThreadReply, 'sentAt'>) =>
  replyInThread({ ...reply, sentAt: new Date().toISOString() })

export default reducer
