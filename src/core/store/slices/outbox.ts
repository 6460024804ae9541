import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { groupOf, kindOf, type RecordName } from '@/core/constants/fieldGroups'
import type { Share } from '@/core/money/splitBill'
import type { ChatMessage } from '@/core/types/chat'
import {
  deleteAllMessages,
  updateGlobalMessages,
  updateMessages,
  updateThreadMessages,
} from './caching'

export interface OutgoingMessage {
  /** Who has said it: nobody else sees it or sends it. */
  userId: string
  message: ChatMessage
  /** Empty for the global chat. */
  accountProfileId: string
  /** The first message of its thread; none for what was said in a main chat. */
  threadId?: string
  /** On its way. Otherwise it stays here until the user sends it again. */
  isSending: boolean
}

/** A payment that the server was asked to record. It may have done so although no answer came. */
export interface SentPayment {
  _id: string
  userId?: string
  /** As it was sent. Once there is an answer, its words are not kept any longer. */
  transaction?: Record<string, unknown>
  /** The fields that an earlier try had otherwise: which of them has arrived is not known. */
  unsure?: string[]
  /** The id of its record on the server, if that is known. */
  recordId?: string
}

/** A request without an answer, as earlier releases saved it. `findEarlierRequests` turns it into an edit or a creation. */
export interface EarlierRequest {
  _id: string
  userId?: string
  /** What was changed, such as `transaction/ID`, or is to be created. */
  thing: string
  fields: Record<string, unknown>
}

/** An edit of a record on the server that has no answer yet: the server may have it or not. */
export interface PendingEdit {
  _id: string
  userId?: string
  record: RecordName
  /** The new values of the edited fields. */
  fields: Record<string, unknown>
  /** When the user pressed for each edited group of fields, by the server's clock. */
  times: Record<string, number>
  /** Its answer may still come. */
  isSending: boolean
}

/** What the server was asked to create, without an answer so far. */
export interface PendingCreation {
  /** Sent in every attempt, so that the server creates it once. */
  _id: string
  userId?: string
  /** Names what is to be created, such as "profile/new GROUP". */
  key: string
  /** What was given in each attempt, the first one first. */
  given: Record<string, unknown>[]
}

/** What somebody has made of a card that asks about a payment, whether or not it was sent. */
export interface CardChoice {
  /** The id of its message. */
  _id: string
  userId?: string
  /** How a bill is divided, by the ids of its members. */
  shares?: Record<string, Share>
  /** How the card had divided it: otherwise by now, it was recorded on another device. */
  proposed?: number[]
  /** Who got money. */
  recipientId?: string
}

interface OutboxState {
  /** What the user has said and the server does not have. */
  messages: OutgoingMessage[]
  /** What the user has said and the assistant has yet to act on, in a profile of the device as well. */
  unanswered: OutgoingMessage[]
  payments: SentPayment[]
  /** Only what an earlier release has left here. */
  changes: EarlierRequest[]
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

/** Nobody sends a payment again after so many others. */
const KNOWN_REQUESTS = 100

export type UnansweredRequests = Pick<OutboxState, 'edits' | 'creations'>

type Answered = Pick<PendingEdit, 'userId' | 'record' | 'times'>

/** Removes the groups of fields of a record for which `isOver` says so, from its pending edits. */
function removeGroups(
  edits: PendingEdit[],
  { userId, record }: Answered,
  isOver: (group: string, time: number) => boolean,
) {
  return edits.flatMap((edit) => {
    if (edit.record !== record || edit.userId !== userId) return edit
    const times = Object.entries(edit.times).filter(([group, time]) => !isOver(group, time))
    if (!times.length) return []
    const left = new Map(times)
    const kind = kindOf(record)
    const fields = Object.entries(edit.fields).filter(([name]) => left.has(groupOf(kind, name)))
    return { ...edit, fields: Object.fromEntries(fields), times: Object.fromEntries(times) }
  })
}

type NewEntry = PayloadAction<Omit<OutgoingMessage, 'isSending'>>

const idOf = ({ message }: OutgoingMessage) => message._id

const without = (entries: OutgoingMessage[], id: string) =>
  entries.filter((entry) => idOf(entry) !== id)

/** Until the user sends it again. Answers whether it is there. */
function leave(entries: Pick<OutgoingMessage, 'message' | 'isSending'>[], id: string) {
  const entry = entries.find(({ message }) => message._id === id)
  if (entry) entry.isSending = false
  return entry !== undefined
}

/** An answer may be lost on its way back: what comes from the server has reached it. */
function dropArrived(state: OutboxState, arrived: readonly ChatMessage[]) {
  if (!state.messages.length) return
  const ids = new Set(arrived.map(({ _id }) => _id))
  state.messages = state.messages.filter((entry) => !ids.has(idOf(entry)))
}

const slice = createSlice({
  name: 'outbox',
  initialState,
  reducers: {
    putIntoOutbox(state: OutboxState, { payload }: NewEntry) {
      const others = without(state.messages, payload.message._id)
      state.messages = [...others, { ...payload, isSending: true }]
    },
    takeFromOutbox(state: OutboxState, { payload }: PayloadAction<string>) {
      state.messages = without(state.messages, payload)
    },
    awaitAnswer(state: OutboxState, { payload }: NewEntry) {
      const others = without(state.unanswered, payload.message._id)
      state.unanswered = [...others, { ...payload, isSending: true }]
    },
    markAnswered(state: OutboxState, { payload }: PayloadAction<string>) {
      state.unanswered = without(state.unanswered, payload)
    },
    notePayment(state: OutboxState, { payload }: PayloadAction<SentPayment>) {
      const others = state.payments.filter(({ _id }) => _id !== payload._id)
      state.payments = [...others, payload].slice(-KNOWN_REQUESTS)
    },
    /** There is no limit: an edit that waits for a connection must not be lost. */
    addEdit(state: OutboxState, { payload }: PayloadAction<PendingEdit>) {
      state.edits.push(payload)
    },
    /** No answer came. The edit stays pending. */
    leaveEdit(state, { payload }: PayloadAction<string>) {
      const edit = state.edits.find(({ _id }) => _id === payload)
      if (edit) edit.isSending = false
    },
    /** The server has answered. It ignores earlier edits of the same fields from now on. */
    settleEdit(state: OutboxState, { payload }: PayloadAction<Answered>) {
      state.edits = removeGroups(
        state.edits,
        payload,
        (group, time) => time <= (payload.times[group] ?? Number.NEGATIVE_INFINITY),
      )
    },
    /** The server has refused this edit. It may still have an earlier one. */
    dropEdit(state: OutboxState, { payload }: PayloadAction<Answered>) {
      state.edits = removeGroups(
        state.edits,
        payload,
        (group, time) => time === payload.times[group],
      )
    },
    putCreation(state: OutboxState, { payload }: PayloadAction<PendingCreation>) {
      const others = state.creations.filter(({ _id }) => _id !== payload._id)
      state.creations = [...others, payload].slice(-KNOWN_REQUESTS)
    },
    removeCreation(state, { payload }: PayloadAction<string>) {
      state.creations = state.creations.filter(({ _id }) => _id !== payload)
    },
    /** Replaces what earlier releases have left here, or elsewhere in the store. */
    takeOverRequests(state: OutboxState, { payload }: PayloadAction<UnansweredRequests>) {
      state.changes = []
      state.edits = [...payload.edits, ...state.edits]
      state.creations = [...payload.creations, ...state.creations]
    },
    noteChoice(state: OutboxState, { payload }: PayloadAction<CardChoice>) {
      const known = state.choices.find(({ _id }) => _id === payload._id)
      const others = state.choices.filter((choice) => choice !== known)
      state.choices = [...others, { ...known, ...payload }].slice(-KNOWN_REQUESTS)
    },
    /** The guest's records have become an account's. */
    handOverOutbox(state, { payload }: PayloadAction<{ from: string; to: string }>) {
      for (const entry of [...state.messages, ...state.unanswered]) {
        if (entry.userId === payload.from) entry.userId = payload.to
      }
    },
    forgetOutbox(state, { payload }: PayloadAction<string>) {
      const isOthers = ({ userId }: { userId?: string }) => userId !== payload
      state.messages = state.messages.filter(isOthers)
      state.unanswered = state.unanswered.filter(isOthers)
      state.payments = state.payments.filter(isOthers)
      state.changes = state.changes.filter(isOthers)
      state.edits = state.edits.filter(isOthers)
      state.creations = state.creations.filter(isOthers)
      state.choices = state.choices.filter(isOthers)
    },
    leaveUnanswered(state, { payload }: PayloadAction<string>) {
      leave(state.messages, payload)
      leave(state.unanswered, payload)
    },
    leaveInOutbox(state, { payload }: PayloadAction<string>) {
      // What has arrived all the same is being acted on.
      if (leave(state.messages, payload)) leave(state.unanswered, payload)
    },
  },
  extraReducers: (builder) =>
    builder
      // The session is over. What it leaves behind waits for the next one of the same person.
      .addCase(deleteAllMessages, (state) => {
        for (const entry of [...state.messages, ...state.unanswered]) entry.isSending = false
      })
      .addCase(updateMessages, (state, { payload }) => dropArrived(state, payload.messages))
      .addCase(updateThreadMessages, (state, { payload }) => dropArrived(state, payload.messages))
      .addCase(updateGlobalMessages, (state, { payload }) => dropArrived(state, payload)),
})

export const {
  putIntoOutbox,
  takeFromOutbox,
  leaveInOutbox,
  awaitAnswer,
  markAnswered,
  leaveUnanswered,
  notePayment,
  addEdit,
  leaveEdit,
  settleEdit,
  dropEdit,
  putCreation,
  removeCreation,
  takeOverRequests,
  noteChoice,
  handOverOutbox,
  forgetOutbox,
} = slice.actions

export default slice
