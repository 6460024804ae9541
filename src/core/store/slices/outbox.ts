import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { getFieldGroup, getRecordKind, type RecordKey } from '@/core/constants/fieldGroups'
import type { Share } from '@/core/money/splitBill'
import type { ChatMessage } from '@/core/types/chat'
import {
  deleteAllMessages,
  updateGlobalMessages,
  updateMessages,
  updateThreadMessages,
} from './caching'

export interface OutboxMessage {
  /** The author. The message is not shown to other users of the device, and only the author can send it again. */
  userId: string
  message: ChatMessage
  /** Empty for the global chat. */
  accountProfileId: string
  /** The id of the first message in the thread. Undefined in a main chat. */
  threadId?: string
  /** Whether a request is running. If not, sending has failed, and the user can try again. */
  isSending: boolean
}

/** A payment that the server was asked to record. It may have done so even if no answer arrived. */
export interface SentPayment {
  _id: string
  userId?: string
  /** The payment as it was last sent. */
  transaction?: Record<string, unknown>
  /** The fields that had other values in an earlier attempt. The server may have either value. */
  unsure?: string[]
  /** The id of the server's record, if known. */
  recordId?: string
}

/** An unanswered request as saved by earlier releases. `convertLegacyRequests` converts it to an edit or a creation. */
export interface LegacyRequest {
  _id: string
  userId?: string
  /** The edited record, such as `transaction/ID`, or a key for what was to be created. */
  thing: string
  fields: Record<string, unknown>
}

/** An edit that the server has not answered. The server may have saved it anyway. */
export interface PendingEdit {
  _id: string
  userId?: string
  record: RecordKey
  /** The new values of the edited fields. */
  fields: Record<string, unknown>
  /** When the user saved each edited group of fields, by the server's clock. */
  times: Record<string, number>
  /** Whether a request is running, so that an answer may still arrive. */
  isSending: boolean
}

/** A record that the server was asked to create, without an answer so far. */
export interface PendingCreation {
  /** Sent with every attempt, so that the server creates only one record. */
  _id: string
  userId?: string
  /** Identifies what to create, such as "profile/new GROUP". */
  key: string
  /** The fields of each attempt, oldest first. */
  given: Record<string, unknown>[]
}

/** The user's input on a card that asks about a payment. Kept so that it survives a restart. */
export interface CardChoice {
  /** The id of the card's message. */
  _id: string
  userId?: string
  /** Each member's share of the bill, by member id. */
  shares?: Record<string, Share>
  /** The shares that the card suggested. If they have changed, the payment was recorded on another device. */
  proposed?: number[]
  /** The member who received the money. */
  recipientId?: string
}

interface OutboxState {
  /** Messages that the server has not received. */
  messages: OutboxMessage[]
  /** Messages that the assistant has not processed, including those in local ledgers. */
  unanswered: OutboxMessage[]
  payments: SentPayment[]
  /** Requests saved by earlier releases. Empty once the app has started. */
  changes: LegacyRequest[]
  edits: PendingEdit[]
  creations: PendingCreation[]
  choices: CardChoice[]
}

const initialState: OutboxState = {
  messages: [],
  unanswered: [],
  payments: [],
  changes: [],
  edits: [],
  creations: [],
  choices: [],
}

/** Limits the payments, creations and card choices that are kept. Nobody retries one after 100 others. */
const MAX_REQUESTS = 100

export type UnansweredRequests = Pick<OutboxState, 'edits' | 'creations'>

type EditedGroups = Pick<PendingEdit, 'userId' | 'record' | 'times'>

/** Removes the groups of fields for which `isOver` returns true from the pending edits of a record. */
function removeFieldGroups(
  edits: PendingEdit[],
  { userId, record }: EditedGroups,
  isOver: (group: string, time: number) => boolean,
) {
  return edits.flatMap((edit) => {
    if (edit.record !== record || edit.userId !== userId) return edit
    const times = Object.entries(edit.times).filter(([group, time]) => !isOver(group, time))
    if (!times.length) return []
    const remainingGroups = new Map(times)
    const kind = getRecordKind(record)
    const fields = Object.entries(edit.fields).filter(([name]) =>
      remainingGroups.has(getFieldGroup(kind, name)),
    )
    return { ...edit, fields: Object.fromEntries(fields), times: Object.fromEntries(times) }
  })
}

type NewEntry = PayloadAction<Omit<OutboxMessage, 'isSending'>>

const getMessageId = ({ message }: OutboxMessage) => message._id

const removeMessage = (entries: OutboxMessage[], id: string) =>
  entries.filter((entry) => getMessageId(entry) !== id)

/** Marks a message as failed, so that the user can send it again. Returns whether it was in the list. */
function markAsFailed(entries: Pick<OutboxMessage, 'message' | 'isSending'>[], id: string) {
  const entry = entries.find(({ message }) => message._id === id)
  if (entry) entry.isSending = false
  return entry !== undefined
}

/** Removes messages that the server has returned. It must have received them, even if its answer was lost. */
function removeReceivedMessages(state: OutboxState, receivedMessages: readonly ChatMessage[]) {
  if (!state.messages.length) return
  const ids = new Set(receivedMessages.map(({ _id }) => _id))
  state.messages = state.messages.filter((entry) => !ids.has(getMessageId(entry)))
}

const slice = createSlice({
  name: 'outbox',
  initialState,
  reducers: {
    addUndeliveredMessage(state: OutboxState, { payload }: NewEntry) {
      const others = removeMessage(state.messages, payload.message._id)
      state.messages = [...others, { ...payload, isSending: true }]
    },
    removeUndeliveredMessage(state: OutboxState, { payload }: PayloadAction<string>) {
      state.messages = removeMessage(state.messages, payload)
    },
    addUnprocessedMessage(state: OutboxState, { payload }: NewEntry) {
      const others = removeMessage(state.unanswered, payload.message._id)
      state.unanswered = [...others, { ...payload, isSending: true }]
    },
    removeUnprocessedMessage(state: OutboxState, { payload }: PayloadAction<string>) {
      state.unanswered = removeMessage(state.unanswered, payload)
    },
    saveSentPayment(state: OutboxState, { payload }: PayloadAction<SentPayment>) {
      const others = state.payments.filter(({ _id }) => _id !== payload._id)
      state.payments = [...others, payload].slice(-MAX_REQUESTS)
    },
    /** Adds an edit. There is no limit, because an edit that waits for a connection must not be lost. */
    addEdit(state: OutboxState, { payload }: PayloadAction<PendingEdit>) {
      state.edits.push(payload)
    },
    /** Keeps an edit pending when its request ends without an answer. */
    markEditUnanswered(state, { payload }: PayloadAction<string>) {
      const edit = state.edits.find(({ _id }) => _id === payload)
      if (edit) edit.isSending = false
    },
    /** Removes an answered edit, and earlier edits of the same fields, which the server now ignores. */
    removeAnsweredEdits(state: OutboxState, { payload }: PayloadAction<EditedGroups>) {
      state.edits = removeFieldGroups(
        state.edits,
        payload,
        (group, time) => time <= (payload.times[group] ?? Number.NEGATIVE_INFINITY),
      )
    },
    /** Removes a refused edit. Earlier edits of the same fields stay, because the server may have saved them. */
    removeRefusedEdit(state: OutboxState, { payload }: PayloadAction<EditedGroups>) {
      state.edits = removeFieldGroups(
        state.edits,
        payload,
        (group, time) => time === payload.times[group],
      )
    },
    savePendingCreation(state: OutboxState, { payload }: PayloadAction<PendingCreation>) {
      const others = state.creations.filter(({ _id }) => _id !== payload._id)
      state.creations = [...others, payload].slice(-MAX_REQUESTS)
    },
    removePendingCreation(state, { payload }: PayloadAction<string>) {
      state.creations = state.creations.filter(({ _id }) => _id !== payload)
    },
    /** Replaces the requests that earlier releases saved, here and in the `user` slice, with their current form. */
    replaceLegacyRequests(state: OutboxState, { payload }: PayloadAction<UnansweredRequests>) {
      state.changes = []
      state.edits = [...payload.edits, ...state.edits]
      state.creations = [...payload.creations, ...state.creations]
    },
    saveCardChoice(state: OutboxState, { payload }: PayloadAction<CardChoice>) {
      const previous = state.choices.find(({ _id }) => _id === payload._id)
      const others = state.choices.filter((choice) => choice !== previous)
      state.choices = [...others, { ...previous, ...payload }].slice(-MAX_REQUESTS)
    },
    /** Moves a guest's messages to the account that the guest signed up for. */
    moveOutbox(state, { payload }: PayloadAction<{ from: string; to: string }>) {
      for (const entry of [...state.messages, ...state.unanswered]) {
        if (entry.userId === payload.from) entry.userId = payload.to
      }
    },
    deleteUserOutbox(state, { payload }: PayloadAction<string>) {
      const isOthers = ({ userId }: { userId?: string }) => userId !== payload
      state.messages = state.messages.filter(isOthers)
      state.unanswered = state.unanswered.filter(isOthers)
      state.payments = state.payments.filter(isOthers)
      state.changes = state.changes.filter(isOthers)
      state.edits = state.edits.filter(isOthers)
      state.creations = state.creations.filter(isOthers)
      state.choices = state.choices.filter(isOthers)
    },
    markProcessingFailed(state, { payload }: PayloadAction<string>) {
      markAsFailed(state.messages, payload)
      markAsFailed(state.unanswered, payload)
    },
    markDeliveryFailed(state, { payload }: PayloadAction<string>) {
      // If the message is not in this list, the server has received it, and it is being processed.
      if (markAsFailed(state.messages, payload)) markAsFailed(state.unanswered, payload)
    },
  },
  extraReducers: (builder) =>
    builder
      // The session has ended. When the same user signs in again, the messages can be sent again.
      .addCase(deleteAllMessages, (state) => {
        for (const entry of [...state.messages, ...state.unanswered]) entry.isSending = false
      })
      .addCase(updateMessages, (state, { payload }) =>
        removeReceivedMessages(state, payload.messages),
      )
      .addCase(updateThreadMessages, (state, { payload }) =>
        removeReceivedMessages(state, payload.messages),
      )
      .addCase(updateGlobalMessages, (state, { payload }) =>
        removeReceivedMessages(state, payload),
      ),
})

export const {
  addUndeliveredMessage,
  removeUndeliveredMessage,
  markDeliveryFailed,
  addUnprocessedMessage,
  removeUnprocessedMessage,
  markProcessingFailed,
  saveSentPayment,
  addEdit,
  markEditUnanswered,
  removeAnsweredEdits,
  removeRefusedEdit,
  savePendingCreation,
  removePendingCreation,
  replaceLegacyRequests,
  saveCardChoice,
  moveOutbox,
  deleteUserOutbox,
} = slice.actions

export default slice
