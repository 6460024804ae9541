import { MutationObserver } from '@tanstack/react-query'
import { randomUUID } from '@/core/platform/randomId'
import type { Extensions } from '@/core/server/extensions'
import { queryClient } from '@/core/server/queryClient'
import { retryOnce } from '@/core/server/retryOnce'
import { ServerError } from '@/core/server/ServerError'
import { SessionOverError } from '@/core/server/SessionOverError'
import { presentSession } from '@/core/store/presentSession'
import { getUserInfo } from '@/core/store/selectors/user'
import { type PendingCreation, putCreation, removeCreation } from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'

interface Creation<Given extends object, Created> {
  /** Names what is to be created, the same whenever the user asks for it again. */
  key: string
  /** By what `find` recognises it on the server. */
  given: Given
  /** Looks for what an earlier attempt has created. */
  find: (attempts: readonly Partial<Given>[]) => Promise<Created | undefined>
  create: (extensions: Pick<Extensions, 'creationId'>) => Promise<Created>
}

/** Creations that are being sent, by session and key. */
const running = new Map<string, { creation: PendingCreation; end: Promise<unknown> }>()

/** Continues the creation that has no answer yet, or begins a new one. */
function startCreation(key: string, given: object, running?: PendingCreation): PendingCreation {
  const state = store.getState()
  const userId = getUserInfo(state)?._id
  const isSame = (one: PendingCreation) => one.key === key && one.userId === userId
  const known = running ?? state.outbox.creations.find(isSame)
  return {
    _id: known?._id ?? randomUUID(),
    userId,
    key,
    given: [...(known?.given ?? []), { ...given }],
  }
}

/**
 * Creates a record on the server, once. An answer may be lost, and the user may ask again, also after a restart. Every
 * attempt sends the same id, by which our server recognises it. Others ignore the id, so each attempt after the first one
 * looks for the record before.
 */
export async function createOnce<Given extends object, Created>({
  key,
  given,
  find,
  create,
}: Creation<Given, Created>): Promise<Created> {
  const session = presentSession()
  const name = `${session} ${key}`
  const previous = running.get(name)
  const creation = startCreation(key, given, previous?.creation)
  const attempts = creation.given as Partial<Given>[]
  /** Whether an attempt had no answer: the record may be there. */
  let isUncertain = attempts.length > 1
  store.dispatch(putCreation(creation))

  async function attempt() {
    if (presentSession() !== session) throw new SessionOverError()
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
    // A second press while the first request is running asks for nothing else.
    await previous?.end.catch(() => undefined)
    await persistor.flush()
    const options = { mutationFn: attempt, retry: retryOnce }
    return new MutationObserver(queryClient, options).mutate()
  }

  const end = send()
  running.set(name, { creation, end })
  try {
    const created = await end
    store.dispatch(removeCreation(creation._id))
    return created
  } catch (error) {
    const wasDeleted = error instanceof ServerError && error.message.includes('was deleted')
    if (!isUncertain || wasDeleted) store.dispatch(removeCreation(creation._id))
    if (!wasDeleted) throw error
    // An earlier attempt has created the record, and the user has deleted it since: now the user wants another one.
    running.delete(name)
    return createOnce({ key, given, find, create })
  } finally {
    if (running.get(name)?.end === end) running.delete(name)
  }
}
