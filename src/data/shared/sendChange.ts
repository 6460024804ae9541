import { MutationObserver, type MutationOptions } from '@tanstack/react-query'
import { randomUUID } from '@/core/platform/randomId'
import { queryClient } from '@/core/server/queryClient'
import { retryOnce } from '@/core/server/retryOnce'
import { ServerError } from '@/core/server/ServerError'
import { SessionOverError } from '@/core/server/SessionOverError'
import { useAppSelector } from '@/core/store/hooks'
import { presentSession } from '@/core/store/presentSession'
import { getUserInfo } from '@/core/store/selectors/user'
import {
  dropChange,
  leaveChange,
  noteChange,
  type SentChange,
  settleChange,
} from '@/core/store/slices/outbox'
import { persistor, store } from '@/core/store/store'
import { takingTurns } from '@/core/utils/takingTurns'

type Kind = 'transaction' | 'jars' | 'profile' | 'pin' | 'user' | 'notification'

/** What is changed, with its id on the server. */
export type Thing = `${Kind}/${string}`

/** Has to go to the server with the change, by which ours knows one that comes too late. */
export interface ChangeOrder {
  changeId: string
  /** What was sent before and never answered: should it still arrive, it is not to be done. */
  overtakes: string[]
}

type Sent<Fields> = readonly Partial<Fields>[]

/** How it is tried again: once, in the same turn, after a failure that came soon. */
type Repetition = Pick<MutationOptions, 'retry' | 'networkMode'>

interface Change<Fields extends object, Answer> extends Repetition {
  thing: Thing
  /** Whose change it is. Only who is still on the way in has to be named. */
  userId?: string
  /**
   * The fields to set, each whole, when the turn has come. The server may have any of what was `tried`, although no
   * answer came: what an editor shows goes along when it differs from that, too. What was `made` while this one
   * waited is nobody else's doing.
   */
  prepare: (tried: Sent<Fields>, made: Sent<Fields>) => Fields | Promise<Fields>
  request: (
    fields: Fields,
    order: ChangeOrder,
    tried: Sent<Fields>,
    made: Sent<Fields>,
  ) => Promise<Answer>
}

/** Our server has refused it, since the same person has asked for a later one in another tab. */
const isOvertaken = (error: Error) =>
  error instanceof ServerError && error.message.includes('Overtaken')

const repeatOnce = (failures: number, error: Error) =>
  !isOvertaken(error) && retryOnce(failures, error)

/** The changes of one thing, one behind the other. */
interface Line {
  inTurn: ReturnType<typeof takingTurns>
  /** What the server has answered since the app was started. */
  made: object[]
}

const lines = new Map<Thing, Line>()

function lineOf(thing: Thing): Line {
  const line = lines.get(thing) ?? { inTurn: takingTurns(), made: [] }
  lines.set(thing, line)
  return line
}

const ownId = () => getUserInfo(store.getState())?._id

const sentFor = (thing: Thing, changes: readonly SentChange[], userId: string | undefined) =>
  changes.filter((change) => change.thing === thing && change.userId === userId)

const fieldsOf = <Fields>(changes: readonly SentChange[]) =>
  changes.map(({ fields }) => fields as Partial<Fields>)

/** What was sent for a thing and not answered, for an editor that says whether there is anything to save. */
export function useTried<Fields>(thing: Thing) {
  const changes = useAppSelector(({ outbox }) => outbox.changes)
  return fieldsOf<Fields>(sentFor(thing, changes, ownId()).filter(({ isSending }) => !isSending))
}

/**
 * The one way to set values on the server. The changes of one thing take turns, so that none overtakes a later one.
 * What is sent is on the device before, and stays there until the server has answered: only then is it known what
 * the server has.
 */
export function sendChange<Fields extends object, Answer>({
  thing,
  userId = ownId(),
  prepare,
  request,
  ...repetition
}: Change<Fields, Answer>): Promise<Answer> {
  const session = presentSession()
  const line = lineOf(thing)
  const before = line.made.length

  async function send() {
    // After a long wait somebody else may have signed in.
    if (presentSession() !== session) throw new SessionOverError()
    const earlier = sentFor(thing, store.getState().outbox.changes, userId)
    const tried = fieldsOf<Fields>(earlier)
    const made = line.made.slice(before)
    const wanted = await prepare(tried, made)
    const fields = Object.fromEntries(
      Object.entries(wanted).filter(([, value]) => value !== undefined),
    )
    const change = { _id: randomUUID(), userId, thing, fields }
    store.dispatch(noteChange(change))
    await persistor.flush()
    const order = { changeId: change._id, overtakes: earlier.map(({ _id }) => _id) }
    try {
      const answer = await request(wanted, order, tried, made)
      store.dispatch(settleChange(change))
      line.made.push(fields)
      return answer
    } catch (error) {
      const isRefused = error instanceof ServerError
      store.dispatch(isRefused ? dropChange(change._id) : leaveChange(change._id))
      throw error
    }
  }

  const options = { mutationFn: send, retry: repeatOnce, ...repetition }
  return line.inTurn(() => new MutationObserver(queryClient, options).mutate())
}
