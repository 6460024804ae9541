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
  /** The id of the author. Other users of the device can neither see nor send the message. */
  userId: string
  message: ChatMessage
  /** Empty for the global chat. */
  accountProfileId: string
  /** The id of the message that started the thread. Undefined if the message is not in a thread. */
  threadId?: string
  /** Whether a request is pending. If not, sending has failed, and the user can send the message again. */
  isSending: boolean
}

/** A payment that was sent to the server. The server may have recorded it even if no answer arrived. */
export interface SentPayment {
  _id: string
  userId?: string
  /** The payment as it was last sent. */
  transaction?: Record<string, unknown>
  /** The names of fields whose values changed between two attempts. The server may have recorded either value. */
  unsure?: string[]
  /** The id of the server's record, if known. */
  recordId?: string
}

/**
 * An unanswered request in the format of earlier releases. `convertLegacyRequests` converts it to the current format.
 */
export interface LegacyRequest {
  _id: string
  userId?: string
  /** The record to edit, such as "transaction/ID", or the kind of record to create, such as "profile/new GROUP". */
  thing: string
  fields: Record<string, unknown>
}

/** An edit that the server has not confirmed. The server may have saved it anyway. */
export interface PendingEdit {
  _id: string
  userId?: string
  record: RecordKey
  /** The new values of the edited fields. */
  fields: Record<string, unknown>
  /** The time at which the user saved each group of fields, by the server's clock. */
  times: Record<string, number>
  /** Whether a request is pending, so that an answer may still arrive. */
  isSending: boolean
}

/** A record that the server was asked to create, but has not confirmed yet. */
export interface PendingCreation {
  /** Every attempt sends this id, so that the server creates only one record. */
  _id: string
  userId?: string
  /** The kind of record to create, such as "profile/new GROUP". */
  key: string
  /** The fields that were sent in each attempt, oldest attempt first. */
  given: Record<string, unknown>[]
}

/**
 * The user's input on a card that asks about a payment, such as the shares of a bill. It is saved, so that it
 * survives a restart.
 */
export interface CardChoice {
  /** The id of the card's message. */
  _id: string
  userId?: string
  /** Each member's share of the bill, by member id. */
  shares?: Record<string, Share>
  /**
   * The shares that the card suggested before the user changed them. If the card now suggests different shares, the
   * payment has been recorded on another device.
   */
  proposed?: number[]
  /** The member who received the money. */
  recipientId?: string
}

interface OutboxState {
  /** Messages that the server has not received. */
  messages: OutboxMessage[]
  /** Messages that the assistant has not processed yet, including those in local profiles. */
  unanswered: OutboxMessage[]
  payments: SentPayment[]
  /** Requests in the format of earlier releases. They are converted and removed when the app starts. */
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

/**
 * The maximum number of payments, creations and card inputs to keep. Users do not retry a request after 100 newer
 * ones.
 */
const MAX_REQUESTS = 100

export type UnansweredRequests = Pick<OutboxState, 'edits' | 'creations'>

type EditedGroups = Pick<PendingEdit, 'userId' | 'record' | 'times'>

/** Removes groups of fields from the pending edits of a record if `shouldRemove` returns true for them. */
function removeFieldGroups(
  edits: PendingEdit[],
  { userId, record }: EditedGroups,
  shouldRemove: (group: string, time: number) => boolean,
) {
  return edits.flatMap((edit) => {
    if (edit.record !== record || edit.userId !== userId) return edit
    const times = Object.entries(edit.times).filter(([group, time]) => !shouldRemove(group, time))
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

/** Marks a message as failed, so that the user can send it again. Returns false if the list does not contain it. */
function markAsFailed(entries: Pick<OutboxMessage, 'message' | 'isSending'>[], id: string) {
  const entry = entries.find(({ message }) => message._id === id)
  if (entry) entry.isSending = false
  return entry !== undefined
}

/**
 * Removes messages that appear in a response. The server has received them, even if its answer to the original
 * request was lost.
 */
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
    /** Adds an edit. The number of edits is not limited, because edits made offline must not be lost. */
    addEdit(state: OutboxState, { payload }: PayloadAction<PendingEdit>) {
      state.edits.push(payload)
    },
    /** Called when a request ends without an answer. The edit stays in the list, so that it can be sent again. */
    markEditUnanswered(state, { payload }: PayloadAction<string>) {
      const edit = state.edits.find(({ _id }) => _id === payload)
      if (edit) edit.isSending = false
    },
    /**
     * Removes an edit after the server has answered. Also removes earlier edits of the same fields, because the
     * server now ignores them.
     */
    removeAnsweredEdits(state: OutboxState, { payload }: PayloadAction<EditedGroups>) {
      state.edits = removeFieldGroups(
        state.edits,
        payload,
        (group, time) => time <= (payload.times[group] ?? Number.NEGATIVE_INFINITY),
      )
    },
    /**
     * Removes an edit that the server has refused. Earlier edits of the same fields stay, because the server may have
     * saved them.
     */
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
    /** Replaces requests in the format of earlier releases with the same requests in the current format. */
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
      // If the message is not in `messages`, the server has received it, and the assistant is still processing it.
      if (markAsFailed(state.messages, payload)) markAsFailed(state.unanswered, payload)
    },
  },
  extraReducers: (builder) =>
    builder
      // The user has signed out, so no request is pending anymore. After signing in again, the same user can resend
      // the messages.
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
