import { MutationObserver, type MutationOptions } from '@tanstack/react-query'
import { groupOf, kindOf, type RecordName } from '@/core/constants/fieldGroups'
import { randomUUID } from '@/core/platform/randomId'
import type { Extensions } from '@/core/server/extensions'
import { queryClient } from '@/core/server/queryClient'
import { retryOnce } from '@/core/server/retryOnce'
import { ServerError } from '@/core/server/ServerError'
import { SessionOverError } from '@/core/server/SessionOverError'
import { useAppSelector } from '@/core/store/hooks'
import { presentSession } from '@/core/store/presentSession'
import { getUserInfo } from '@/core/store/selectors/user'
import { serverTime } from '@/core/store/serverClock'
import {
  addEdit,
  dropEdit,
  leaveEdit,
  type PendingEdit,
  settleEdit,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

// Edits of records on the server. The latest press wins, field by field: each edited field is sent with the time at which
// the user pressed, and the server skips a field that somebody has set by a later press. So requests need no order. One that
// arrives late or twice, from this device or another one, does no harm.

export interface Edit<Fields extends object> {
  record: RecordName
  /** The signed-in user unless given. */
  userId?: string
  /** The fields that the user has set, with the other fields of their groups. */
  changes: Fields
  /**
   * Returns the fields that the user takes back: the editor shows them as they were before the pending edits, which the
   * server may have.
   */
  findTakenBack?: (pending: readonly Partial<Fields>[]) => Fields
}

/** Sends the fields. The times go into the extensions of the request that changes the record. */
type Request<Fields, Answer> = (
  fields: Fields,
  extensions: Pick<Extensions, 'editTimes'>,
) => Promise<Answer>

interface SentEdit<Fields extends object, Answer> extends Edit<Fields> {
  request: Request<Fields, Answer>
  /** `retryOnce` unless given. */
  retry?: MutationOptions['retry']
}

const ownId = () => getUserInfo(store.getState())?._id

const selectPending = (edits: readonly PendingEdit[], record: RecordName, userId = ownId()) =>
  edits.filter((edit) => edit.record === record && edit.userId === userId)

const toFields = <Fields>(edits: readonly PendingEdit[]) =>
  edits.map(({ fields }) => fields as Partial<Fields>)

/** Returns the fields of each edit of a record that the server has not answered, the oldest edit first. */
export const getPendingFields = <Fields>(record: RecordName, userId?: string) =>
  toFields<Fields>(selectPending(store.getState().outbox.edits, record, userId))

/** The same for an editor, which offers to save again what has no answer. */
export function usePendingFields<Fields>(record: RecordName) {
  const edits = useAppSelector(({ outbox }) => outbox.edits)
  return toFields<Fields>(selectPending(edits, record))
}

const namesOf = (fields: object) =>
  Object.entries(fields).flatMap(([name, value]) => (value === undefined ? [] : name))

/**
 * Puts an edit into the outbox, where it stays until the server has answered, also over a restart. What the user sets gets
 * the present time. What the user takes back gets a time just after the pending edit: it replaces that edit, and nothing
 * that somebody else has set since.
 */
export function addPendingEdit<Fields extends object>({
  record,
  userId = ownId(),
  changes,
  findTakenBack,
}: Edit<Fields>): PendingEdit {
  const pending = selectPending(store.getState().outbox.edits, record, userId)
  const failed = pending.filter(({ isSending }) => !isSending)
  let takenBack = findTakenBack?.(toFields(failed))
  // The user has just asked for what is still being sent, and takes it back only by changing nothing else.
  if (!namesOf({ ...takenBack, ...changes }).length) takenBack = findTakenBack?.(toFields(pending))

  const timeAfterPending = (group: string) =>
    1 + Math.max(0, ...pending.map(({ times }) => times[group] ?? 0))
  const times: PendingEdit['times'] = {}
  const setTimes = (fields: object, timeOf: (group: string) => number) => {
    for (const group of namesOf(fields).map((name) => groupOf(kindOf(record), name))) {
      times[group] = timeOf(group)
    }
  }
  setTimes({ ...takenBack }, timeAfterPending)
  setTimes(changes, (group) => Math.max(serverTime(), timeAfterPending(group)))

  const wanted = Object.entries({ ...takenBack, ...changes })
  const fields = Object.fromEntries(wanted.filter(([, value]) => value !== undefined))
  const edit = { _id: randomUUID(), userId, record, fields, times, isSending: true }
  store.dispatch(addEdit(edit))
  return edit
}

/** Sends fields of a record with the times of their presses, and a second time after a failure that came soon. */
async function send<Fields, Answer>(
  edit: Pick<PendingEdit, 'userId' | 'record' | 'fields' | 'times'>,
  request: Request<Fields, Answer>,
  retry: MutationOptions['retry'] = retryOnce,
): Promise<Answer> {
  const session = presentSession()
  await persistor.flush()
  const mutationFn = () => {
    // After a long wait somebody else may have signed in.
    if (presentSession() !== session) throw new SessionOverError()
    return request(edit.fields as Fields, { editTimes: edit.times })
  }
  const answer = await new MutationObserver(queryClient, { mutationFn, retry }).mutate()
  store.dispatch(settleEdit(edit))
  return answer
}

/** Sends an edit. Without an answer it stays pending, and the user may save again: that is a new edit. */
export async function sendEdit<Fields extends object, Answer>({
  request,
  retry,
  ...given
}: SentEdit<Fields, Answer>): Promise<Answer> {
  const edit = addPendingEdit(given)
  try {
    return await send(edit, request, retry)
  } catch (error) {
    // An earlier edit may still be without an answer.
    store.dispatch(error instanceof ServerError ? dropEdit(edit) : leaveEdit(edit._id))
    throw error
  }
}

/**
 * Sends everything that is pending for a record in one request, with the times of the presses. For settings that the app
 * shows at once and saves by itself as soon as there is a connection.
 */
export async function sendPendingEdits<Fields extends object>(
  record: RecordName,
  userId: string,
  request: Request<Fields, unknown>,
): Promise<void> {
  const edits = selectPending(store.getState().outbox.edits, record, userId)
  if (!edits.length) return
  const fields = Object.assign({}, ...edits.map((edit) => edit.fields))
  const times = Object.assign({}, ...edits.map((edit) => edit.times))
  const merged = { userId, record, fields, times }
  try {
    await send(merged, request)
  } catch (error) {
    // What the server refuses is not sent again.
    if (error instanceof ServerError) store.dispatch(settleEdit(merged))
    throw error
  }
}
