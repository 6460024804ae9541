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

// Edits records on the server. Every edited field is sent with the time at which the user saved it. The server ignores
// an edit if the field was changed at a later time, so requests can arrive late, twice or out of order.

export interface RecordEdit<Fields extends object> {
  record: RecordKey
  /** Defaults to the signed-in user. */
  userId?: string
  /** The edited fields, together with all fields that must be saved with them, such as the currency of an amount. */
  changes: Fields
  /**
   * Returns the fields that the user has changed back to their original values. They must be sent, because the server
   * may already have saved the pending edits that they revert.
   */
  findRevertedFields?: (pending: readonly Partial<Fields>[]) => Fields
}

/** Sends the fields to the server. Must pass `extensions` to the client, because they contain the time of each edit. */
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

/** Returns the edited fields of each pending edit of a record, oldest first. */
export const getPendingFields = <Fields>(recordKey: RecordKey, userId?: string) =>
  getFieldsOfEdits<Fields>(findPendingEdits(store.getState().outbox.edits, recordKey, userId))

/** Returns the same fields as `getPendingFields`, and re-renders when they change. */
export function usePendingFields<Fields>(recordKey: RecordKey) {
  const edits = useAppSelector(({ outbox }) => outbox.edits)
  return getFieldsOfEdits<Fields>(findPendingEdits(edits, recordKey))
}

const getDefinedFields = (fields: object) =>
  Object.entries(fields).flatMap(([name, value]) => (value === undefined ? [] : name))

/**
 * Adds an edit to the outbox, where it stays until the server answers, even after a restart. Changed fields get the
 * current time. Reverted fields get a time just after the pending edit that they revert, so that they do not overwrite
 * later changes by other users.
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
  // If there is nothing else to save, also revert the edits that are still being sent.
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

/** Sends an edit. After the server has saved it, removes it from the outbox. */
async function send<Fields, Answer>(
  edit: Pick<PendingEdit, 'userId' | 'record' | 'fields' | 'times'>,
  request: Request<Fields, Answer>,
  retry: MutationOptions['retry'] = shouldRetryOnce,
): Promise<Answer> {
  const session = getSessionToken()
  await persistor.flush()
  const mutationFn = () => {
    // Another user may have signed in before a retry.
    if (getSessionToken() !== session) throw new SessionEndedError()
    return request(edit.fields as Fields, { editTimes: edit.times })
  }
  const answer = await new MutationObserver(queryClient, { mutationFn, retry }).mutate()
  store.dispatch(removeAnsweredEdits(edit))
  return answer
}

/**
 * Adds an edit to the outbox and sends it. If no answer arrives, the promise rejects. The edit stays in the outbox then,
 * but is not sent again: it only shows that the server may have saved these values.
 */
export async function sendEdit<Fields extends object, Answer>({
  request,
  retry,
  ...newEdit
}: SentEdit<Fields, Answer>): Promise<Answer> {
  const edit = addPendingEdit(newEdit)
  try {
    return await send(edit, request, retry)
  } catch (error) {
    // Remove only this edit. Earlier edits of the same fields stay, because the server may have saved them.
    store.dispatch(
      error instanceof ServerError ? removeRefusedEdit(edit) : markEditUnanswered(edit._id),
    )
    throw error
  }
}

/**
 * Sends all pending edits of a record in one request. Use it for settings that the app saves automatically, without a
 * "Save" button.
 */
export async function sendPendingEdits<Fields extends object>(
  recordKey: RecordKey,
  userId: string,
  sendFields: Request<Fields, unknown>,
): Promise<void> {
  const edits = findPendingEdits(store.getState().outbox.edits, recordKey, userId)
  if (!edits.length) return
  const fields = Object.assign({}, ...edits.map((edit) => edit.fields))
  const times = Object.assign({}, ...edits.map((edit) => edit.times))
  const merged = { userId, record: recordKey, fields, times }
  try {
    await send(merged, sendFields)
  } catch (error) {
    // Remove refused edits, or they would be sent again and again.
    if (error instanceof ServerError) store.dispatch(removeAnsweredEdits(merged))
    throw error
  }
}
