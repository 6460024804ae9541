import { MutationObserver } from '@tanstack/react-query'
import { randomUUID } from '@/core/platform/randomId'
import type { RequestExtensions } from '@/core/server/extensions'
import { queryClient } from '@/core/server/queryClient'
import { ServerError } from '@/core/server/ServerError'
import { SessionEndedError } from '@/core/server/SessionEndedError'
import { shouldRetryOnce } from '@/core/server/shouldRetryOnce'
import { getSessionToken } from '@/core/store/getSessionToken'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  type PendingCreation,
  removePendingCreation,
  savePendingCreation,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

interface Creation<Given extends object, Created> {
  /** Identifies the record to create. If the user tries again after a failure, the key must be the same. */
  key: string
  /** The fields by which `find` recognises the record on the server. */
  identifyingFields: Given
  /** Looks for a record on the server that an earlier attempt created. */
  find: (attempts: readonly Partial<Given>[]) => Promise<Created | undefined>
  create: (extensions: Pick<RequestExtensions, 'creationId'>) => Promise<Created>
}

/** The running creations, by session and key. */
const running = new Map<string, { creation: PendingCreation; end: Promise<unknown> }>()

/** Adds an attempt to the pending creation with this key. If there is none, starts a new creation. */
function addAttempt(
  key: string,
  identifyingFields: object,
  current?: PendingCreation,
): PendingCreation {
  const state = store.getState()
  const userId = getUserInfo(state)?._id
  const isSame = (one: PendingCreation) => one.key === key && one.userId === userId
  const pending = current ?? state.outbox.creations.find(isSame)
  return {
    _id: pending?._id ?? randomUUID(),
    userId,
    key,
    given: [...(pending?.given ?? []), { ...identifyingFields }],
  }
}

/**
 * Creates a record on the server exactly once, even if the answer is lost and the user tries again after a restart. All
 * attempts send the same id, by which the server recognises them. Some servers ignore this id, so every later attempt
 * first calls `find` to look for the record.
 */
export async function createRecordOnce<Given extends object, Created>({
  key,
  identifyingFields,
  find,
  create,
}: Creation<Given, Created>): Promise<Created> {
  const session = getSessionToken()
  const sessionKey = `${session} ${key}`
  const previous = running.get(sessionKey)
  const creation = addAttempt(key, identifyingFields, previous?.creation)
  const attempts = creation.given as Partial<Given>[]
  /** Whether the server may already have the record, because an attempt got no answer. */
  let isUncertain = attempts.length > 1
  store.dispatch(savePendingCreation(creation))

  async function attempt() {
    if (getSessionToken() !== session) throw new SessionEndedError()
    const found = isUncertain && (await find(attempts))
    if (found) return found
    try {
      return await create({ creationId: creation._id })
    } catch (error) {
      isUncertain ||= !(error instanceof ServerError)
      throw error
    }
  }

  async function send() {
    // Wait for the previous attempt. If the user pressed the button twice, `find` must see the record that the first
    // attempt creates.
    await previous?.end.catch(() => undefined)
    await persistor.flush()
    const options = { mutationFn: attempt, retry: shouldRetryOnce }
    return new MutationObserver(queryClient, options).mutate()
  }

  const result = send()
  running.set(sessionKey, { creation, end: result })
  try {
    const created = await result
    store.dispatch(removePendingCreation(creation._id))
    return created
  } catch (error) {
    const wasDeleted = error instanceof ServerError && error.message.includes('was deleted')
    if (!isUncertain || wasDeleted) store.dispatch(removePendingCreation(creation._id))
    if (!wasDeleted) throw error
    // The record from an earlier attempt has been deleted, so the user wants a new one.
    running.delete(sessionKey)
    return createRecordOnce({ key, identifyingFields, find, create })
  } finally {
    if (running.get(sessionKey)?.end === result) running.delete(sessionKey)
  }
}
