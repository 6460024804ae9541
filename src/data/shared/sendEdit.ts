import { MutationObserver, type MutationOptions } from '@tanstack/react-query'
import { getFieldGroup, getRecordKind, type RecordKey } from '@/core/constants/fieldGroups'
import { randomUUID } from '@/core/platform/randomId'
import type { RequestExtensions } from '@/core/server/extensions'
import { queryClient } from '@/core/server/queryClient'
import { ServerError } from '@/core/server/ServerError'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { getSessionToken } from '@/core/store/getSessionToken'
import { useAppSelector } from '@/core/store/hooks'
import { getUserInfo } from '@/core/store/selectors/user'
import { getServerTime } from '@/core/store/serverClock'
import {
  addEdit,
  markEditUnanswered,
  type PendingEdit,
  removeAnsweredEdits,
  removeRefusedEdit,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

// Edits records on the server. The latest edit of each field wins: every edited field is sent with the time at which
// the
// user pressed "Save", and the server skips a field that was set at a later time. So it does no harm if a request
// arrives
// late, twice or out of order.

export interface RecordEdit<Fields extends object> {
  record: RecordKey
  /** Defaults to the signed-in user. */
  userId?: string
  /** The fields that the user edited, with the other fields of their groups. */
  changes: Fields
  /**
   * Returns the fields that the user has changed back to the values that the editor read. They must be sent if the
   * server may have saved one of the pending edits.
   */
  findRevertedFields?: (pending: readonly Partial<Fields>[]) => Fields
}

/** Sends the fields. Must pass `extensions` on to the client, so that the server gets the time of each edit. */
type Request<Fields, Answer> = (
  fields: Fields,
  extensions: Pick<RequestExtensions, 'editTimes'>,
) => Promise<Answer>

interface SentEdit<Fields extends object, Answer> extends RecordEdit<Fields> {
  request: Request<Fields, Answer>
  /** Defaults to `shouldRetryOnce`. */
  retry?: MutationOptions['retry']
}

const getOwnId = () => getUserInfo(store.getState())?._id

const findPendingEdits = (edits: readonly PendingEdit[], record: RecordKey, userId = getOwnId()) =>
  edits.filter((edit) => edit.record === record && edit.userId === userId)

const getFieldsOfEdits = <Fields>(edits: readonly PendingEdit[]) =>
  edits.map(({ fields }) => fields as Partial<Fields>)

/** Returns the fields of each pending edit of a record, oldest first. */
export const getPendingFields = <Fields>(record: RecordKey, userId?: string) =>
  getFieldsOfEdits<Fields>(findPendingEdits(store.getState().outbox.edits, record, userId))

/**
 * Returns the same fields as `getPendingFields` and re-renders when they change, so that the user can save them again.
 */
export function usePendingFields<Fields>(record: RecordKey) {
  const edits = useAppSelector(({ outbox }) => outbox.edits)
  return getFieldsOfEdits<Fields>(findPendingEdits(edits, record))
}

const getDefinedFields = (fields: object) =>
  Object.entries(fields).flatMap(([name, value]) => (value === undefined ? [] : name))

/**
 * Adds an edit to the outbox, where it stays until the server answers, even after a restart. Fields that the user set
 * get the current time. Fields that the user changed back get a time just after the pending edit: they replace that
 * edit, but nothing that another user has set since.
 */
export function addPendingEdit<Fields extends object>({
  record,
  userId = getOwnId(),
  changes,
  findRevertedFields,
}: RecordEdit<Fields>): PendingEdit {
  const pending = findPendingEdits(store.getState().outbox.edits, record, userId)
  const failed = pending.filter(({ isSending }) => !isSending)
  let revertedFields = findRevertedFields?.(getFieldsOfEdits(failed))
  // Edits that are still being sent are reverted only if there is nothing else to save. Otherwise the user wants them.
  if (!getDefinedFields({ ...revertedFields, ...changes }).length)
    revertedFields = findRevertedFields?.(getFieldsOfEdits(pending))

  const timeAfterPending = (group: string) =>
    1 + Math.max(0, ...pending.map(({ times }) => times[group] ?? 0))
  const times: PendingEdit['times'] = {}
  const setTimes = (fields: object, getTime: (group: string) => number) => {
    for (const group of getDefinedFields(fields).map((name) =>
      getFieldGroup(getRecordKind(record), name),
    )) {
      times[group] = getTime(group)
    }
  }
  setTimes({ ...revertedFields }, timeAfterPending)
  setTimes(changes, (group) => Math.max(getServerTime(), timeAfterPending(group)))

  const entries = Object.entries({ ...revertedFields, ...changes })
  const fields = Object.fromEntries(entries.filter(([, value]) => value !== undefined))
  const edit = { _id: randomUUID(), userId, record, fields, times, isSending: true }
  store.dispatch(addEdit(edit))
  return edit
}

/** Sends fields with the times of their edits. When the server has answered, removes these edits from the outbox. */
async function send<Fields, Answer>(
  edit: Pick<PendingEdit, 'userId' | 'record' | 'fields' | 'times'>,
  request: Request<Fields, Answer>,
  retry: MutationOptions['retry'] = shouldRetryOnce,
): Promise<Answer> {
  const session = getSessionToken()
  await persistor.flush()
  const mutationFn = () => {
    // Another user may have signed in during a long request.
    if (getSessionToken() !== session) throw new SessionEndedError()
    return request(edit.fields as Fields, { editTimes: edit.times })
  }
  const answer = await new MutationObserver(queryClient, { mutationFn, retry }).mutate()
  store.dispatch(removeAnsweredEdits(edit))
  return answer
}

/** Sends an edit. Without an answer, the edit stays pending, and saving again creates a new edit. */
export async function sendEdit<Fields extends object, Answer>({
  request,
  retry,
  ...newEdit
}: SentEdit<Fields, Answer>): Promise<Answer> {
  const edit = addPendingEdit(newEdit)
  try {
    return await send(edit, request, retry)
  } catch (error) {
    // `removeRefusedEdit` keeps earlier edits of the same fields, because the server may have saved them.
    store.dispatch(
      error instanceof ServerError ? removeRefusedEdit(edit) : markEditUnanswered(edit._id),
    )
    throw error
  }
}

/**
 * Sends all pending edits of a record in one request. For settings that need no "Save" button: the app sends them as
 * soon as there is a connection.
 */
export async function sendPendingEdits<Fields extends object>(
  record: RecordKey,
  userId: string,
  request: Request<Fields, unknown>,
): Promise<void> {
  const edits = findPendingEdits(store.getState().outbox.edits, record, userId)
  if (!edits.length) return
  const fields = Object.assign({}, ...edits.map((edit) => edit.fields))
  const times = Object.assign({}, ...edits.map((edit) => edit.times))
  const merged = { userId, record, fields, times }
  try {
    await send(merged, request)
  } catch (error) {
    // Do not send refused edits again.
    if (error instanceof ServerError) store.dispatch(removeAnsweredEdits(merged))
    throw error
  }
}
